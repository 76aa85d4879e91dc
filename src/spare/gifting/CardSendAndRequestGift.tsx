/*
 * Draws a wide card that leads to sending or requesting a gift. The type picks one of two fixed
 * sets of name, picture and text keys, and a press hands that same type back to the caller.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, sheet, Text, useDebouncedPress } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { SEND_GIFT } from '@/utils/constants/gifting';

type Props = { type?: string; onPress?: (type: string) => unknown };

/**
 * The two sets must keep the same keys, since the component unpacks whichever one is chosen in the
 * same way.
 */
const sending = {
  name: 'SendGiftId',
  picture: 'img-hand-send-gift',
  title: 'gift.text.sendGift',
  desc: 'gift.text.descSendGift',
} as const;

const requesting = {
  name: 'RequestGiftId',
  picture: 'img-hand-request-gift',
  title: 'gift.text.requestGift',
  desc: 'gift.text.descRequestGift',
} as const;

/** One entry to gifting in full width. */
export const CardSendAndRequestGift = memo(function CardSendAndRequestGift({ type = SEND_GIFT, onPress }: Props) {
  // Only SEND_GIFT selects the sending set. Other values get the requesting look, yet onPress
  // still receives the value that was passed in.
  const { name, picture, title, desc } = type === SEND_GIFT ? sending : requesting;
  // Presses go through the debounced handler, which keeps a quick double tap from calling onPress
  // twice.
  const press = useDebouncedPress(() => onPress?.(type));
  return (
    <Card name={name} onPress={press} contentStyle={styles.row}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text bold text={title} />
        <Text caption md color={Color.grey75} text={desc} />
      </View>
      <Icon name="kv-arrow-right" size={moderateScale(24)} />
    </Card>
  );
});

const { xxs, s } = METRICS.gutter;

/**
 * The words take the width left between the fixed picture and the arrow, so long texts wrap
 * instead of pushing the arrow out.
 */
const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: s, padding: s },
  picture: { width: moderateScale(72), height: moderateScale(60) },
  words: { flex: 1, gap: xxs },
});
