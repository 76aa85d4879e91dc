/*
 * Shows the form's text field in six situations, and a numeric keypad. One values object backs the
 * fields that can change, while the read-only and search fields stand apart from it. The keypad
 * edits the same phone number as the phone field, so typing in either updates both, and the
 * keypad's heading too.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FormInputText } from '@/components/controls/FormInputText';
import { METRICS, sheet } from '@/components/theme';
import { NumericKeypad } from '@/spare/controls/NumericKeypad';
import { Validator } from '@/utils/Validator';
import { Specimen } from '../Specimen';

export function Form() {
  // The email starts out unfinished, so that its error shows at once, and the area starts empty,
  // which puts the asterisk on its label.
  const [values, setValues] = useState({ name: '', phone: '0851', email: 'raka@', area: '' });
  // Fields that pass this function on rely on their type being a key of values; the area and the
  // keypad name theirs outright.
  const change = (text: string, field: keyof typeof values) => setValues({ ...values, [field]: text });
  // Worked out anew on each render and used both for the validity flag and for the list of errors,
  // so the two can't contradict each other.
  const isEmailValid = new Validator(values.email).isEmail().error.length === 0;

  // Pressing the static field stands in for choosing an area elsewhere: it stores a full address,
  // and the asterisk goes as soon as the value isn't empty.
  return (
    <>
      <Specimen title="Form fields: required, with a glyph, invalid, chosen elsewhere, read-only, search">
        <View style={styles.fields}>
          <FormInputText
            testID="name"
            type="name"
            label="label.recipientName"
            value={values.name}
            onChangeText={change}
            validate={() => new Validator(values.name).isRequired()}
          />
          <FormInputText
            bold
            type="phone"
            label="label.phoneNumber"
            value={values.phone}
            onChangeText={change}
            rightIcon="kv-phonebook"
          />
          <FormInputText
            type="email"
            label="form.label.email"
            value={values.email}
            onChangeText={change}
            validation={isEmailValid}
            validate={() => ({ error: isEmailValid ? [] : ['form.notes.emailFormat'] })}
            forceValidation
          />
          <FormInputText
            isStatic
            label="label.addressZipCode"
            isSuperScript={!values.area}
            labelSuperScript="*"
            simpleNotes="label.addressZipCodeDesc"
            value={values.area}
            onPress={() => change('Senayan, Kebayoran Baru, Jakarta Selatan, DKI Jakarta, 12190', 'area')}
          />
          <FormInputText label="label.nikConfirmation" value="3174012345670001" editable={false} />
          <FormInputText leftIcon="kv-search" translatePlaceholder placeholder="label.addressZipCode" noBorder />
        </View>
      </Specimen>
      <Specimen title={`Keypad: ${values.phone}`} bare>
        <NumericKeypad value={values.phone} onChangeText={text => change(text, 'phone')} onSubmit={() => {}} />
      </Specimen>
    </>
  );
}

/**
 * The fields sit in a view of their own, so this gap spaces them and not the one in Specimen.
 */
const styles = sheet({ fields: { gap: METRICS.gutter.l, paddingTop: 16 } });
