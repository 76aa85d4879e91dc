export * as func from './func';
export * from '@/components/theme';
export { isAndroid, isIos } from '@/libraries/platform';
export * from './constants';
export * as appConstants from './constants';
export { languageHelper, languages } from '@/languages/languageHelper';
export { Validator } from './Validator';
export { dayjs, formatTime, parseTime } from './time';
export { isTablet } from '@/libraries/formFactor';
