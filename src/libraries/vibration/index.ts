import { Vibration } from 'react-native';

/** iOS has one length only. */
export const vibrate = (milliseconds: number) => Vibration.vibrate(milliseconds);
