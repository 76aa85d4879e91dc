import { standInSetting } from '../standIn';
import type * as Phone from './index';

// Setting: `screenReader: true`. A browser cannot tell by itself.
const isRunning = standInSetting<boolean>('screenReader') ?? false;

export const useScreenReader: typeof Phone.useScreenReader = () => isRunning;
