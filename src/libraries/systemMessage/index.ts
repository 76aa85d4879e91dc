import { Alert, ToastAndroid } from 'react-native';
import { isAndroid } from '../platform';

/** A short toast on Android; iOS has none, so an alert. */
export function showSystemMessage(message: string) {
  if (isAndroid) ToastAndroid.show(message, ToastAndroid.SHORT);
  else Alert.alert(message);
}

/** Stays until it is answered. */
export const showSystemAlert = (message: string) => Alert.alert(message);
