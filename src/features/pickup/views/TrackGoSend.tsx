import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, sheet, Text, useSettled } from '@/components';
import {
  ChatButton,
  GuideLink,
  Label,
  RaisedRow,
  Timeline,
  TrackingScroll,
  type TimelineProps,
} from '../tracking/parts';
import type { Warehouse } from '../tracking/records';
import { IN_PROGRESS } from '../tracking/rules';
import { RAISED_CARD } from './TrackStatusItem';

type Props = TimelineProps &
  Partial<Record<'driverName' | 'driverPhone' | 'driverImg' | 'latestStatus', string>> &
  Partial<
    Record<'onPressLiveChat' | 'openGosendTrackUrl' | 'onPressCallCourier' | 'onPressCallWarehouse', () => void>
  > & {
    warehouse?: Warehouse | null;
    isTrackingLinkAvailable?: boolean;
  };

const OPENING_HOURS = 'Senin - Sabtu (08.00-15.30)\nMinggu (Tutup)';
const WITHOUT_CHAT = ['rejected_13', 'rejected13'];

export function TrackGoSend(props: Props) {
  const { warehouse, driverName, driverPhone, latestStatus = IN_PROGRESS, isTrackingLinkAvailable = true } = props;
  const status = String(latestStatus).toLowerCase();
  const isTold = !props.stepsLoad?.isLoading && !props.stepsLoad?.isLost;
  const isSettled = useSettled(!props.stepsLoad?.isLoading);

  if (status === 'rejected') {
    return warehouse ? (
      <TrackingScroll {...props}>
        <WarehousePickup {...warehouse} onCall={props.onPressCallWarehouse} />
      </TrackingScroll>
    ) : null;
  }

  return (
    <TrackingScroll {...props}>
      {!!(driverName || driverPhone) && (
        <>
          <Label text="title.track.driverDetail" />
          <RaisedRow testID="Driver" glyph="kv-arrow-right" onPress={props.onPressCallCourier}>
            <Image source={{ uri: props.driverImg }} style={styles.photo} />
            <View style={styles.words}>
              <Text md bold translate={false}>
                {driverName}
              </Text>
              <Text translate={false} color={Color.grey75}>
                {driverPhone}
              </Text>
            </View>
          </RaisedRow>
        </>
      )}
      {isTold && (
        <>
          <Label text="title.track.trackDetail" />
          <RaisedRow
            testID="LiveTracking"
            logo="kv-gosend"
            glyph={isTrackingLinkAvailable ? 'kv-arrow-right' : undefined}
            onPress={props.openGosendTrackUrl}
          >
            {isTrackingLinkAvailable ? (
              <Text md bold text="button.seeDetail" />
            ) : (
              <Text md bold translate={false}>
                {latestStatus}
              </Text>
            )}
          </RaisedRow>
        </>
      )}
      {isSettled && <GuideLink onPress={props.handleModalTrackingGuide} />}
      <Timeline {...props} />
      {!WITHOUT_CHAT.includes(status) && <ChatButton onPress={props.onPressLiveChat} />}
    </TrackingScroll>
  );
}

function WarehousePickup({ name, address, phone, onCall }: Warehouse & { onCall?: () => void }) {
  return (
    <>
      <Label text="title.track.trackNotes" />
      <Text color={Color.grey75} text="text.track.rejectGosend" style={styles.note} />
      <Label text="title.track.pickupSimGosendAtWarehouse" />
      <View testID="Warehouse" style={styles.warehouse}>
        <View style={styles.facts}>
          <Text md bold translate={false}>
            {name}
          </Text>
          {[address, OPENING_HOURS].map(fact => (
            <Text key={fact} caption lg translate={false} style={styles.fact}>
              {fact}
            </Text>
          ))}
          <Text translate={false} color={Color.grey75}>
            {phone}
          </Text>
        </View>
        <Image contentIcon source="kv-booth" style={styles.icon} />
      </View>
      <Button small title="button.callWarehouse" onPress={() => onCall?.()} style={styles.call} />
    </>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  photo: { width: moderateScale(60), height: moderateScale(60), borderRadius: moderateScale(30) },
  words: { flex: 1, gap: gutter.xxxs },
  note: { lineHeight: moderateScale(20) },
  warehouse: { ...RAISED_CARD, flexDirection: 'row', gap: gutter.s, padding: gutter.s },
  facts: { flex: 1, gap: gutter.xs },
  fact: { lineHeight: moderateScale(18) },
  icon: { width: gutter.xxl, height: gutter.xxl },
  call: { marginTop: gutter.s },
});
