import { height, METRICS, moderateScale, width } from '@/components';

/** Below this height the slides and the buttons fit only when both are tighter. */
export const isShortScreen = height < moderateScale(680);

export const STAGE_HEIGHT = height / 1.65;
export const COLUMN_WIDTH = Math.min(width - 2 * METRICS.gutter.m, moderateScale(340));
/** Under the status bar, as the next one. */
export const HEADER_TOP = moderateScale(isShortScreen ? 56 : 72);
export const TITLE_LINE = moderateScale(30);
export const TEXT_LINE = moderateScale(20);

/** With a title of one line and a text of two. Longer ones take their room from the picture. */
export const USUAL_HEADER_HEIGHT = HEADER_TOP + TITLE_LINE + METRICS.gutter.xs + 2 * TEXT_LINE;

export const INDICATOR_ROOM = moderateScale(isShortScreen ? 40 : 56);
export const BUTTON_HEIGHT = moderateScale(isShortScreen ? 48 : 56);
