import { Alert, ToastAndroid } from 'react-native';
import { isAndroid } from '../platform';

/** A short toast on Android; iOS has none, so an alert. */
export function showSystemMessage(message: string) {
  if (isAndroid) ToastAndroid.show(message, ToastAndroid.SHORT);
  else Alert.alert(message);
}

export type SystemDialog = {
  title?: string;
  message: string;
  buttons: { text: string; onPress?: () => unknown }[];
  /** Android's may be closed by a tap beside it. */
  cancelable?: boolean;
};

export const showSystemDialog = ({ title = '', message, buttons, cancelable = false }: SystemDialog) =>
  Alert.alert(title, message, buttons, { cancelable });

/** Stays until it is answered. */
export const showSystemAlert = (message: string) => Alert.alert(message);
