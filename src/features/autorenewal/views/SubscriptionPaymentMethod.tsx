/*
 * Shows a payment method in a card under a heading: its picture, name and description, then an
 * information strip on a dark ground. The method's name is printed as given, while the other texts
 * are language keys.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, FONTS, Icon, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { TextKey } from '@/languages/types';

/**
 * The three keys of the Record are translated texts; `paymentImage` is used as the address of a
 * remote picture and `paymentTitle` is final text.
 */
type Props = Record<'title' | 'paymentDescription' | 'paymentInfo', TextKey> & {
  paymentImage: string;
  paymentTitle: string;
  style?: StyleProp<ViewStyle>;
};

export function SubscriptionPaymentMethod({ title, paymentImage, paymentTitle, ...props }: Props) {
  return (
    <View style={[styles.section, props.style]}>
      <Text md bold role="heading" text={title} />
      <Card>
        <View style={styles.method}>
          <Image source={{ uri: paymentImage }} resizeMode="contain" style={styles.picture} />
          <View style={styles.words}>
            <Text translate={false} md bold>
              {paymentTitle}
            </Text>
            <Text caption lg color={Color.grey75} text={props.paymentDescription} style={styles.text} />
          </View>
        </View>
        <View style={styles.info}>
          <Icon name="kv-info" size={FONTS.size.XL} color={Color.white} />
          <Text caption lg color={Color.white} text={props.paymentInfo} style={[styles.words, styles.text]} />
        </View>
      </Card>
    </View>
  );
}

const { xxxs, xs, s } = METRICS.gutter;
/**
 * Spread into two styles below. Without `as const` the values would widen to string, which the
 * style types do not accept for flexDirection and alignItems.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
const PICTURE = moderateScale(35);

const styles = sheet({
  section: { gap: xs },
  method: { ...row, gap: moderateScale(12), padding: s },
  picture: { width: PICTURE, height: PICTURE },
  words: { flex: 1, gap: xxxs },
  text: { lineHeight: moderateScale(18) },
  info: { ...row, gap: xs, paddingVertical: moderateScale(12), paddingHorizontal: s, backgroundColor: Color.grey100 },
});
