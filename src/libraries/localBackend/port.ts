/**
 * One port for both the phone's and the browser's address of the backend.
 */
export const LOCAL_BACKEND_PORT = 4010;
