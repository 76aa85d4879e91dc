import { NativeModules } from 'react-native';
import { LOCAL_BACKEND_PORT } from './port';

/** The local backend runs on the computer that serves the phone its script. */
export function localBackendOrigin(): string {
  // Not Expo's `hostUri`, which only its own launcher apps fill in.
  const scriptAddress: string | null = NativeModules.SourceCode.getConstants().scriptURL;
  const host = scriptAddress?.match(/^https?:\/\/([^:/]+)/)?.[1] ?? 'localhost';
  return `http://${host}:${LOCAL_BACKEND_PORT}`;
}
