import { addListener, getOtp } from 'react-native-otp-verify';
import { isAndroid } from '../platform';

/** Android then hands over one message for this app, if it comes within five minutes. Answers whether it will. */
export const startSmsRetriever = async (): Promise<boolean> => isAndroid && getOtp();

/** The retriever's own failures, such as its time-out, arrive as texts too. */
export const onSmsReceived = (handler: (text: string | null) => void): { remove(): void } =>
  isAndroid ? addListener(handler) : { remove() {} };
