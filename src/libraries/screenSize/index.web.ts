import { Dimensions } from 'react-native';
import type * as Phone from './index';

/** A browser's screen is the whole monitor; the phone's is the page. */
export const getScreenSize: typeof Phone.getScreenSize = () => Dimensions.get('window');
