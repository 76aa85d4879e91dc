export { onBack } from './back';
export { isAndroid, isIos, platformName } from './platform';
export { asyncStore } from './keyValue';
