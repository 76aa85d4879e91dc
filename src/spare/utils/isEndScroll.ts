import type { NativeScrollEvent } from 'react-native';
import { moderateScale } from '@/components';

type Scroll = Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>;

export const isEndScroll = ({ layoutMeasurement, contentOffset, contentSize }: Scroll, margin = 50) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - moderateScale(margin);
