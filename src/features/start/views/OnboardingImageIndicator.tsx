import { View } from 'react-native';
import { METRICS, sheet } from '@/components';
import { INDICATOR_ROOM } from '../welcome/measures';
import { OnboardingIndicator, type IndicatorProps } from './OnboardingIndicator';

export function OnboardingImageIndicator(props: IndicatorProps) {
  return <View style={styles.layer}>{props.count > 1 && <OnboardingIndicator {...props} />}</View>;
}

const styles = sheet({
  layer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: INDICATOR_ROOM,
    paddingTop: METRICS.gutter.xs,
    alignItems: 'center',
    pointerEvents: 'none',
  },
});
