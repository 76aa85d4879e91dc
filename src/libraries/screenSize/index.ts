import { Dimensions } from 'react-native';

export const getScreenSize = (): { width: number; height: number } => Dimensions.get('screen');
