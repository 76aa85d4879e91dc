import { Alert, ToastAndroid } from 'react-native';
import { isAndroid } from '../platform';

/** A short toast on Android; iOS has none, so an alert. */
export function showSystemMessage(message: string) {
  if (isAndroid) ToastAndroid.show(message, ToastAndroid.SHORT);
  else Alert.alert(message);
}

/** Stays until it is answered. */
export const showSystemAlert = (message: string) => Alert.alert(message);

type Question = Record<'title' | 'message' | 'cancel' | 'confirm', string>;

/** Resolves with true for the confirming button. Only its buttons close it. */
export const askInSystemAlert = ({ title, message, cancel, confirm }: Question) =>
  new Promise<boolean>(resolve => {
    const buttons = [
      { text: cancel, onPress: () => resolve(false) },
      { text: confirm, onPress: () => resolve(true) },
    ];
    Alert.alert(title, message, buttons, { cancelable: false });
  });
