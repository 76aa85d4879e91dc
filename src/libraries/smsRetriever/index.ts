import { isAndroid } from '../platform';

// Loading the package throws on iOS, where it has no native part.
const retriever = (): typeof import('react-native-otp-verify') => require('react-native-otp-verify');

/** Android then hands over one message for this app, if it comes within five minutes. Answers whether it will. */
export const startSmsRetriever = async (): Promise<boolean> => isAndroid && retriever().getOtp();

/** The retriever's own failures, such as its time-out, arrive as texts too. */
export const onSmsReceived = (handler: (text: string | null) => void): { remove(): void } =>
  isAndroid ? retriever().addListener(handler) : { remove() {} };
