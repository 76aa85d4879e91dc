import Constants from 'expo-constants';
import { LOCAL_BACKEND_PORT } from './port';

/** The local backend runs on the computer that serves the phone its script. */
export function localBackendOrigin(): string {
  const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `http://${host}:${LOCAL_BACKEND_PORT}`;
}
