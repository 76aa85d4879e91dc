import { StyleSheet, View } from 'react-native';
import { FONTS, FormInputText, Image, METRICS, moderateScale, sheet, Text, Theme } from '@/components';

export function JeniusCard({ cashTag, onChangeText }: { cashTag: string; onChangeText: (text: string) => void }) {
  return (
    <View style={styles.card}>
      <Image source="jeniusCardBackground" resizeMode="cover" style={[StyleSheet.absoluteFill, styles.ground]} />
      <Text h3 role="heading" color={Theme.light} text="title.payment.jeniusPayment" />
      <FormInputText
        bold
        testID="JeniusCashtag"
        type="cashTag"
        label="title.payment.jeniusCashtag"
        autoCapitalize="none"
        autoCorrect={false}
        value={cashTag}
        onChangeText={text => onChangeText(text)}
        fontColor={Theme.light}
        borderColor={Theme.light}
        cursorColor={Theme.light}
        startColorLabel={Theme.light}
        colorLabel={Theme.light}
        labelStyle={styles.label}
        inputStyle={styles.entry}
      />
    </View>
  );
}

const styles = sheet({
  card: {
    justifyContent: 'space-between',
    height: moderateScale(164),
    marginTop: METRICS.gutter.xs,
    padding: moderateScale(20),
    paddingBottom: METRICS.gutter.m,
    overflow: 'hidden',
    borderRadius: moderateScale(16),
  },
  ground: { width: 'auto', height: 'auto' },
  label: { fontFamily: FONTS.type.bold },
  entry: { fontSize: FONTS.size.XL },
});
