import { Text, type ContentIconKey } from '@/components';
import {
  ChatButton,
  GuideLink,
  Label,
  RaisedRow,
  Timeline,
  TrackingScroll,
  type TimelineProps,
} from '../tracking/parts';

type Props = TimelineProps & {
  trackingId?: string | null;
  shippingType?: string;
  copyShipmentAWB?: () => void;
  onPressLiveChat?: () => void;
};

const logos = new Map<string, ContentIconKey>([
  ['anteraja', 'kv-anteraja'],
  ['sicepat', 'kv-sicepat'],
  ['q9', 'kv-Q9'],
]);

export function TrackingPacket(props: Props) {
  const { trackingId = '', shippingType = '', copyShipmentAWB, onPressLiveChat, ...timeline } = props;
  return (
    <TrackingScroll {...timeline}>
      {trackingId !== null && (
        <>
          <Label text="title.track.trackingNumber" />
          <RaisedRow
            testID="Waybill"
            logo={logos.get(shippingType) ?? 'kv-jne'}
            glyph="kv-copy"
            onPress={copyShipmentAWB}
          >
            <Text md bold translate={false}>
              {trackingId}
            </Text>
          </RaisedRow>
          <GuideLink onPress={timeline.handleModalTrackingGuide} />
        </>
      )}
      <Timeline {...timeline} />
      <ChatButton onPress={onPressLiveChat} />
    </TrackingScroll>
  );
}
