import { View } from 'react-native';
import { Color, FONTS, FormInputText, Icon, METRICS, moderateScale, sheet, Text, ThemeFormLabel } from '@/components';
import { completed, corrected, type BirthDate } from '../editing/birthDate';

type Props = {
  xDay?: string;
  xMonth?: string;
  xYear?: string;
  editable?: boolean;
  onChange: (date: BirthDate) => unknown;
};

const fields = [
  { name: 'day', placeholder: 'Day', length: 2 },
  { name: 'month', placeholder: 'Month', length: 2 },
  { name: 'year', placeholder: 'Year', length: 4 },
] as const;

export function Dob({ xDay = '', xMonth = '', xYear = '', editable = true, onChange }: Props) {
  const date: BirthDate = { day: xDay, month: xMonth, year: xYear };
  const change = (field: keyof BirthDate, text: string) => onChange(corrected({ ...date, [field]: text }));

  return (
    <View style={styles.input}>
      <Text caption md color={ThemeFormLabel.active} text="form.label.dob" />
      <View style={styles.row}>
        {fields.map(({ name, placeholder, length }, place) => (
          <View key={name} style={[styles.part, name === 'year' && styles.year]}>
            {place > 0 && (
              <Text translate={false} md color={Color.grey75}>
                /
              </Text>
            )}
            <FormInputText
              noBorder
              testID={`Birth-${name}`}
              accessibilityLabel={placeholder}
              placeholder={placeholder}
              translatePlaceholder={false}
              value={date[name]}
              editable={editable}
              maxLength={length}
              keyboardType="number-pad"
              returnKeyType="next"
              onChangeText={text => change(name, text.replace(/\D/g, ''))}
              onBlur={() => editable && change(name, completed(name, date[name]))}
              inputStyle={styles.digits}
              containerStyle={styles.field}
            />
          </View>
        ))}
        {editable && <Icon name="kv-edit" size={FONTS.size.XL} color={Color.grey75} />}
      </View>
      <Text caption sm translate={false} color={Color.grey75}>
        Yuk, diisi biar nanti dapat hadiah dari Miora pas ultah
      </Text>
    </View>
  );
}

const { xxxs, xs } = METRICS.gutter;

const styles = sheet({
  input: { gap: xxxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: xs, borderBottomWidth: 1, borderBottomColor: Color.grey25 },
  part: { flexDirection: 'row', alignItems: 'center', gap: xs },
  year: { marginRight: 'auto' },
  field: { width: moderateScale(56) },
  digits: { textAlign: 'center' },
});
