/*
 * Shows two cards side by side, one for sending a gift and one for requesting one. Both are built
 * from the `shortcuts` table, and a tap passes the type of its entry to `onPressGiftingCard`
 * through a debounced handler.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Icon, Image, METRICS, moderateScale, sheet, Text, useDebouncedPress } from '@/components';
import { REQUEST_GIFT, SEND_GIFT } from '@/utils/constants/gifting';
import { Card } from './parts/Card';

/**
 * `as const` keeps the literal types, from which the handler's parameter type is derived, so a new
 * entry here also widens what callers must handle.
 */
const shortcuts = [
  { type: SEND_GIFT, name: 'send_gift', picture: 'img-send-gift-3', label: 'gift.button.sendGift' },
  { type: REQUEST_GIFT, name: 'request_gift', picture: 'img-request-gift', label: 'gift.button.requestGift' },
] as const;

type Props = { onPressGiftingCard?: (giftType: (typeof shortcuts)[number]['type']) => unknown };

/** Has no outer margin. */
export const CardGiftDashboard = memo(function CardGiftDashboard({ onPressGiftingCard }: Props) {
  // Made once for both cards; the type given at the tap tells them apart.
  const press = useDebouncedPress(onPressGiftingCard);
  return (
    <View style={styles.row}>
      {shortcuts.map(({ type, name, picture, label }) => (
        <Card key={type} name={name} onPress={() => press(type)} style={styles.card} contentStyle={styles.content}>
          <Image source={picture} resizeMode="contain" style={styles.picture} />
          <Text bold text={label} style={styles.label} />
          <Icon name="kv-arrow-right" size={moderateScale(24)} />
        </Card>
      ))}
    </View>
  );
});

const { xxxs, xs } = METRICS.gutter;

/**
 * The cards share the width equally. When it is tight the picture shrinks, because the label is
 * not allowed to.
 */
const styles = sheet({
  row: { flexDirection: 'row', gap: moderateScale(10) },
  card: { flex: 1, minHeight: moderateScale(72) },
  content: { flexDirection: 'row', alignItems: 'center', padding: xs, paddingRight: xxxs },
  picture: { flexShrink: 1, width: moderateScale(48), height: moderateScale(48), marginRight: xxxs },
  label: { flexGrow: 1, flexShrink: 0 },
});
