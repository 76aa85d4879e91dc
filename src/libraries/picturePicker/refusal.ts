const CODES = ['E_NO_CAMERA_PERMISSION', 'E_NO_LIBRARY_PERMISSION'];

/** Whether the phone keeps the camera or the pictures from the app. A cancelled picker rejects as well. */
export const isAccessRefused = (failure: unknown) =>
  failure instanceof Error && 'code' in failure && CODES.includes(String(failure.code));
