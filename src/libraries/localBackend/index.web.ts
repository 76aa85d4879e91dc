import type * as Phone from './index';
import { LOCAL_BACKEND_PORT } from './port';

/** A built page is served by the local backend itself; under the development server the backend stands beside it. */
export const localBackendOrigin: typeof Phone.localBackendOrigin = () =>
  __DEV__ ? `http://${location.hostname}:${LOCAL_BACKEND_PORT}` : location.origin;
