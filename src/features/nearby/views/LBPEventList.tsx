import { memo } from 'react';
import { View } from 'react-native';
import { METRICS, moderateScale, sheet, Text } from '@/components';
import type { LbpEvent } from '@/store/slices/lbo';
import { CardLBP } from './CardLBP';

type Props = { data?: readonly LbpEvent[]; onPress?: (event: LbpEvent) => unknown };

export const LBPEventList = memo(function LBPEventList({ data = [], onPress }: Props) {
  if (data.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text md bold role="heading" text="lbp.text.event" />
      {data.map(event => (
        <CardLBP
          key={event.eventId}
          name={`LbpEvent-${event.eventId}`}
          singleData={event}
          image={event.eventImage}
          title={event.eventName}
          location={event.location}
          date={event.eventDate}
          onPress={onPress}
        />
      ))}
    </View>
  );
});

const styles = sheet({ section: { gap: moderateScale(12), marginTop: METRICS.gutter.m } });
