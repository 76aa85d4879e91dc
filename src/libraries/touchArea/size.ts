export const MIN_TOUCH_SIZE = 44;
