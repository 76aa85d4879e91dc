/*
 * Lays out one sentence in a wrapping row: a translated lead-in, the coin image, the amount from
 * `kCoinOf` and a translated ending. The amount skips translation, and its leading space keeps it
 * apart from the image.
 */
import { View } from 'react-native';
import { Color, Image, moderateScale, sheet, Text } from '@/components';
import { kCoinOf } from '../amounts';

export function KCoinSentence({ amount }: { amount?: number }) {
  return (
    <View testID="FooterKCoin" style={styles.sentence}>
      <Text caption md color={Color.grey100} text="perkora.text.youWillGet" />
      <Image contentIcon source="kv-earn-reward" style={styles.coin} />
      <Text translate={false} caption md bold>{` ${kCoinOf(amount)}`}</Text>
      <Text caption md color={Color.grey100} text="perkora.text.fromThisTrx" />
    </View>
  );
}

const styles = sheet({
  sentence: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  coin: { width: moderateScale(16), height: moderateScale(16) },
});
