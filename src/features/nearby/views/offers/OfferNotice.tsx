import { View } from 'react-native';
import { Button, Color, FONTS, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';

const pictures = {
  permission: 'img-promo',
  gps: 'img-man-with-pinpoint',
  empty: 'img-girl-with-phone-and-snacks',
} as const;

const prompts = { permission: 'lbo.card.requestLocationPermission', gps: 'lbo.card.requestGpsPermission' } as const;

type Props = { kind: keyof typeof pictures; gutter?: number; onPress?: () => unknown };

export function OfferNotice({ kind, gutter = s, onPress }: Props) {
  return (
    <Card isPatterned style={[styles.card, { marginHorizontal: gutter }]} contentStyle={styles.content}>
      <Image source={pictures[kind]} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        {kind === 'empty' ? (
          <Text bold text="lbo.card.emptyPromo.title" />
        ) : (
          <>
            <Text bold text={`${prompts[kind]}.title`} />
            <Text caption lg color={Color.grey75} text={`${prompts[kind]}.desc`} />
            <Button
              small
              name="RoduzPackageLBOBtn"
              title={`${prompts[kind]}.cta` as const}
              onPress={() => onPress?.()}
              style={styles.button}
              textStyle={styles.buttonText}
            />
          </>
        )}
      </View>
    </Card>
  );
}

const { xxxs, xs, s } = METRICS.gutter;

const styles = sheet({
  card: { minHeight: moderateScale(120), marginVertical: moderateScale(12) },
  content: { flexDirection: 'row', alignItems: 'center', gap: xs, padding: moderateScale(12), paddingLeft: xs },
  picture: { width: '32%', height: moderateScale(90) },
  words: { flex: 1, gap: xxxs },
  button: { alignSelf: 'flex-start', height: moderateScale(32), marginTop: xxxs, paddingHorizontal: s },
  buttonText: { fontSize: FONTS.size.S },
});
