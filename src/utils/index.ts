export * as func from './func';
export { sheet } from '@/components/theme/sheet';
export { isAndroid, isIos } from '@/libraries/platform';
