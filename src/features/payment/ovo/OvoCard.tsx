import { View } from 'react-native';
import { Color, FONTS, FormInputText, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { changedNumber } from '@/utils/phoneNumbers';

export function OvoCard({ phone, onChangeText }: { phone: string; onChangeText: (text: string) => void }) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text h3 role="heading" text="title.payment.ovoPayment" style={styles.title} />
        <Image source="ovo" resizeMode="contain" style={styles.logo} />
      </View>
      <FormInputText
        bold
        testID="OvoNumber"
        label="title.payment.ovoNumber"
        keyboardType="numeric"
        value={phone}
        onChangeText={text => onChangeText(changedNumber(phone, text))}
        startColorLabel={Color.grey100}
        colorLabel={Color.grey100}
        inputStyle={styles.entry}
      />
    </View>
  );
}

const styles = sheet({
  card: {
    gap: moderateScale(36),
    marginTop: METRICS.gutter.xs,
    padding: moderateScale(20),
    paddingBottom: METRICS.gutter.m,
    borderRadius: moderateScale(16),
    backgroundColor: Color.grey15,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs },
  title: { flex: 1 },
  logo: { width: moderateScale(64), height: moderateScale(32) },
  entry: { fontSize: FONTS.size.XL },
});
