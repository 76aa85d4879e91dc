import { StyleSheet, View } from 'react-native';
import { Button, Color, FONTS, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';

export function CardRequestLocation({ onPress }: { onPress?: () => unknown }) {
  return (
    <Card style={styles.card} contentStyle={styles.content}>
      <Image source="img-bg-dots" style={StyleSheet.absoluteFill} />
      <Image source="img-promo" resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text bold text="lbo.card.requestLocationPermission.title" />
        <Text caption md color={Color.grey75} text="lbo.card.requestLocationPermission.desc" />
        <Button
          small
          name="ActivateLocationBtn"
          title="button.activateLocation"
          onPress={() => onPress?.()}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
    </Card>
  );
}

const { xxxs, xs, s } = METRICS.gutter;

const styles = sheet({
  card: { minHeight: moderateScale(104) },
  content: { flexDirection: 'row', alignItems: 'center', gap: xs, padding: xs },
  picture: { width: '30%', height: moderateScale(84) },
  words: { flex: 1, gap: xxxs },
  button: { alignSelf: 'flex-start', height: moderateScale(28), paddingHorizontal: s },
  buttonText: { fontSize: FONTS.size.XS },
});
