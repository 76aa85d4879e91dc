/*
 * Shows the delivery address on a card, with an optional row below it for the courier. Without a
 * usable address it becomes a prompt with an add button, and the courier row is left out even if
 * asked for. The add and edit buttons both call onPress, so the owner decides from its own data
 * what opens. A badge under the address tells whether it has a pin.
 */
import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Panel, Pressable, sheet, Text } from '@/components';
import type { ChosenCourier, DeliveryAddress } from '@/store/slices/order';
import { isEmpty } from '@/utils/values';
import { hasAddress } from '../address/records';
import { areaText } from '../form/savedAddress';
import { CourierLogo, CourierWords } from './parts';

interface Props {
  /**
   * May be partly filled; hasAddress() decides whether there is enough to show.
   */
  data?: Partial<DeliveryAddress>;
  dataCourier?: ChosenCourier;
  /**
   * The row appears only when this is set, whether or not a courier has been chosen.
   */
  isShowCourier?: boolean;
  onPress?: () => unknown;
  onPressCourier?: () => unknown;
}

export function CardAddAddress({ data, dataCourier, isShowCourier, onPress, onPressCourier }: Props) {
  // Besides choosing the prompt, this return guarantees that data exists for everything below.
  if (!data || !hasAddress(data)) {
    return (
      <Panel testID="AddressCard" style={[styles.row, styles.empty]}>
        <View style={styles.words}>
          <Text bold text="popup.desc.addressData" />
          <Text caption lg color={Color.grey75} text="popup.desc.addressDataDesc" />
        </View>
        <Pressable testID="AddAddress" onPress={() => onPress?.()} style={[styles.pill, styles.addPill]}>
          <Image contentIcon source="kv-plus" tintColor={Color.white} style={styles.smallIcon} />
          <Text bold color={Color.white} text="paymentConfirmation.label.address" />
        </Pressable>
      </Panel>
    );
  }

  // The part before the first comma becomes the bold line and the rest goes under it. "Jl. Mawar
  // 5, RT 2,Blok C" gives street "Jl. Mawar 5" and rest ["RT 2", "Blok C"]. A missing address is
  // split as an empty string, so street is then empty and not undefined.
  const [street, ...rest] = (data.address ?? '').split(',').map(part => part.trim());
  // The rest is put back together with even spacing ("RT 2, Blok C") and followed by the area.
  // filter(Boolean) drops blank entries: an address without a comma has no rest, and would
  // otherwise leave an empty line and its gap on the card. Positions serve as keys below, which
  // works because the lines hold no state of their own.
  const lines = [rest.join(', '), areaText(data)].filter(Boolean);

  return (
    <Panel testID="AddressCard">
      <View style={styles.address}>
        <View style={styles.row}>
          <View style={styles.words}>
            <Text translate={false} md bold>
              {street}
            </Text>
          </View>
          <Pressable testID="EditAddress" onPress={() => onPress?.()} style={[styles.pill, styles.editPill]}>
            <Text caption lg bold text="listTopping.button.edit" />
          </Pressable>
        </View>
        {lines.map((line, place) => (
          <Text key={place} translate={false} color={Color.grey75} numberOfLines={2}>
            {line}
          </Text>
        ))}
        <Text translate={false}>{data.name}</Text>
        <Text translate={false} color={Color.grey75}>
          {data.phone || ''}
        </Text>
        <PinBadge isPinned={!isEmpty(data.latlong)} />
      </View>
      {isShowCourier && (
        <Pressable
          testID="CourierRow"
          hitSlop={0}
          onPress={() => onPressCourier?.()}
          style={[styles.row, styles.courier]}
        >
          {isEmpty(dataCourier?.type) ? (
            <>
              <CourierLogo size={24} />
              <Text bold text="title.checkOut.logisticInfo" style={styles.words} />
            </>
          ) : (
            <>
              <CourierLogo size={24} icon={dataCourier?.icon} />
              <CourierWords {...dataCourier} />
            </>
          )}
          <Icon name="kv-arrow-right" />
        </Pressable>
      )}
    </Panel>
  );
}

/**
 * Colour, icon and text all follow the one flag, so the two looks can't mix. The card derives that
 * flag from latlong alone: an address with complete text but empty coordinates still gets the red
 * badge.
 */
function PinBadge({ isPinned }: { isPinned: boolean }) {
  const ink = isPinned ? Color.forestGreen125 : Color.red;
  return (
    <View style={[styles.badge, isPinned ? styles.pinned : styles.unpinned]}>
      <Image contentIcon source={isPinned ? 'kv-pin-alt-3' : 'kv-pin-alt-not'} style={styles.smallIcon} />
      <Text
        caption
        md
        bold
        color={ink}
        text={isPinned ? 'popup.desc.locationPinned' : 'popup.desc.locationNotPinned'}
      />
    </View>
  );
}

/**
 * The words style takes the free width in both the prompt and the address row, which keeps the
 * buttons at the right edge. The badge instead aligns itself to the start, so it is only as wide
 * as its content, up to the full card.
 */
const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  words: { flex: 1, gap: moderateScale(2) },
  empty: { padding: METRICS.gutter.s, borderWidth: 1, borderColor: Color.skyBlue100 },
  address: { gap: moderateScale(4), padding: METRICS.gutter.s },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(4),
    paddingHorizontal: moderateScale(14),
    borderRadius: moderateScale(20),
  },
  addPill: { height: moderateScale(36), backgroundColor: Color.skyBlue100 },
  editPill: { height: moderateScale(28), borderWidth: 1, borderColor: Color.black },
  smallIcon: { width: moderateScale(16), height: moderateScale(16) },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: moderateScale(4),
    maxWidth: '100%',
    marginTop: moderateScale(4),
    paddingHorizontal: METRICS.gutter.xs,
    paddingVertical: moderateScale(4),
    borderRadius: moderateScale(12),
  },
  pinned: { backgroundColor: Color.limeGreen25 },
  unpinned: { backgroundColor: '#fdebef' },
  courier: { padding: METRICS.gutter.s, borderTopWidth: 1, borderTopColor: Color.grey25 },
});
