/*
 * Draws the button that opens the map pin for a delivery address, or nothing where a pin is of no
 * use. Before checkout-style use and profile use part ways, both need a postal code and a courier
 * that may take a pin. In profile use the button shows the pinned address itself once there is
 * one; otherwise it shows a title and description for setting or editing the pin.
 */
import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Panel, Pressable, sheet, Text } from '@/components';
import { GOSEND_INSTANT, GOSEND_SAMEDAY } from '@/features/orders/couriers/records';
import type { LogisticCatalogue } from '@/store/slices/logistic';
import { PlaceWords } from './parts';

interface Props {
  latlong?: string;
  zipCode?: string;
  logisticData?: LogisticCatalogue | null;
  /** Nobody can tell whether a courier takes a pin. */
  isListLost?: boolean;
  isChangeProfileAddress?: boolean;
  deliveryLoc?: { address?: string } | null;
  onPress?: () => unknown;
}

export function ButtonDeliveryMap({
  latlong,
  zipCode,
  logisticData,
  isListLost,
  isChangeProfileAddress,
  deliveryLoc,
  onPress,
}: Props) {
  // A lost list counts as yes, so a failed load doesn't take the button away. Otherwise one of the
  // two GoSend entries in the catalogue is enough.
  const takesPin = isListLost || logisticData?.[GOSEND_INSTANT] || logisticData?.[GOSEND_SAMEDAY];
  if (!zipCode || !takesPin) return null;
  // Only profile use shows the address; elsewhere a filled deliveryLoc changes nothing.
  const pinned = isChangeProfileAddress && deliveryLoc?.address;
  // Becomes part of the text keys: with latlong set outside profile use, the title key is
  // button.delivery.titleEditLatLong, else button.delivery.titleSetLatLong.
  const deed = latlong && !isChangeProfileAddress ? 'Edit' : 'Set';

  return (
    <Panel>
      <Pressable
        testID="PinLocation"
        onPress={() => onPress?.()}
        style={[styles.row, isChangeProfileAddress && styles.centred]}
      >
        <Image contentIcon source={isChangeProfileAddress ? 'kv-pin-half' : 'kv-pinpoint'} style={styles.pin} />
        {pinned ? (
          <PlaceWords address={pinned} lines={2} />
        ) : (
          <View style={styles.words}>
            <Text bold text={`button.delivery.title${deed}LatLong`} />
            <Text caption lg numberOfLines={2} color={Color.grey75} text={`button.delivery.desc${deed}LatLong`} />
          </View>
        )}
        {isChangeProfileAddress && <Icon name={pinned ? 'kv-edit' : 'kv-arrow-right'} />}
      </Pressable>
    </Panel>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: moderateScale(12), padding: METRICS.gutter.s },
  centred: { alignItems: 'center' },
  pin: { width: moderateScale(32), height: moderateScale(32) },
  words: { flex: 1, gap: moderateScale(2) },
});
