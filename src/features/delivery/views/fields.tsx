/*
 * Holds the inputs that the address and recipient forms are put together from, along with the
 * block styles those forms share. The fields keep no values: the owner passes text and validity
 * flags in and gets edits back through onChangeText. The area is the exception, since it is chosen
 * on another page and can't be typed.
 */
import type { Ref } from 'react';
import { View, type TextInput } from 'react-native';
import { Color, FONTS, FormInputText, InputArea, METRICS, moderateScale, sheet, Text } from '@/components';
import { Validator } from '@/utils/Validator';
import type { RecipientField } from '../form/checks';

/**
 * The second argument names the field that changed, so one handler can serve the name, phone and
 * street inputs.
 */
type Editable = { onChangeText?: (text: string, type: RecipientField) => void };

/**
 * An omitted validity flag counts as valid, so a form that hasn't been checked yet isn't forced to
 * show errors.
 */
export interface RecipientProps extends Editable {
  recipientName?: string;
  recipientPhone?: string;
  validationName?: boolean;
  validationPhone?: boolean;
  reqAccessContact?: () => void;
  refName?: Ref<TextInput>;
  refPhone?: Ref<TextInput>;
}

export interface AddressProps extends Editable {
  address?: string;
  zipCodeLocation?: string;
  validationAddress?: boolean;
  reqSearchZipCode?: () => unknown;
  refAddress?: Ref<TextInput>;
}

/**
 * A false validationName is turned round into forceValidation, which lets the owner bring up the
 * error without an edit. validate() reads the recipientName prop, so the check is on the owner's
 * value and works only if edits are passed back down. The icon press goes to reqAccessContact.
 */
export function NameField({
  recipientName = '',
  validationName = true,
  onChangeText,
  reqAccessContact,
  refName,
}: RecipientProps) {
  return (
    <FormInputText
      type="name"
      name="InputReceipientName"
      label="label.recipientName"
      maxLength={30}
      autoCapitalize="words"
      autoCorrect={false}
      value={recipientName}
      validation={validationName}
      forceValidation={!validationName}
      validate={() => new Validator(recipientName).alphabetOnly().isRequired('popup.desc.pleaseInputRecipient')}
      rightIcon="kv-phonebook"
      onPressIcon={reqAccessContact}
      onChangeText={onChangeText}
      refCode={refName}
      containerStyle={styles.line}
    />
  );
}

/**
 * Works like NameField, with the phone check alone: no separate required message is given here.
 */
export function PhoneField({ recipientPhone = '', validationPhone = true, onChangeText, refPhone }: RecipientProps) {
  return (
    <FormInputText
      type="phone"
      name="InputReceipientPhone"
      label="label.recipientNumber"
      keyboardType="numeric"
      value={recipientPhone}
      validation={validationPhone}
      forceValidation={!validationPhone}
      validate={() => new Validator(recipientPhone).isPhoneNumber()}
      onChangeText={onChangeText}
      refCode={refPhone}
      containerStyle={styles.line}
    />
  );
}

/**
 * Checks for a missing address before its format, so an empty field has its own message.
 * isUnlabelled drops the label for places that already have a heading.
 */
export function StreetField({
  address = '',
  validationAddress = true,
  isUnlabelled,
  onChangeText,
  refAddress,
}: AddressProps & { isUnlabelled?: boolean }) {
  return (
    <InputArea
      type="address"
      name="InputAddress"
      label={isUnlabelled ? undefined : 'label.addressLocation'}
      translatePlaceholder
      placeholder="label.inputAddress"
      maxLength={150}
      numberOfLines={3}
      value={address}
      forceValidation={!validationAddress}
      validate={() => new Validator(address).isRequired('popup.desc.pleaseInputAddress').isAddress()}
      onChangeText={onChangeText}
      refCode={refAddress}
      style={styles.box}
    />
  );
}

/**
 * Static, so a press calls reqSearchZipCode and no text can be entered. The asterisk and the hint
 * that explains it appear only while no area is set. The field takes no validity flag.
 */
export function AreaField({ zipCodeLocation = '', reqSearchZipCode }: AddressProps) {
  return (
    <View style={styles.line}>
      <FormInputText
        isStatic
        name="InputKelurahan"
        label="label.addressZipCode"
        isSuperScript={!zipCodeLocation}
        labelSuperScript="*"
        value={zipCodeLocation}
        inputStyle={styles.area}
        onPress={() => reqSearchZipCode?.()}
      />
      {!zipCodeLocation && (
        <Text translate={false} caption sm color={Color.grey75} style={styles.hint}>
          *<Text caption sm color={Color.grey75} text="label.addressZipCodeDesc" />
        </Text>
      )}
    </View>
  );
}

/**
 * Exported so that the forms on checkout and profile keep the same spacing.
 */
export const blockStyles = sheet({
  block: { gap: moderateScale(12) },
  card: { gap: METRICS.gutter.s, padding: METRICS.gutter.s },
});

const styles = sheet({
  line: { paddingTop: moderateScale(12) },
  box: {
    minHeight: moderateScale(80),
    padding: moderateScale(12),
    borderRadius: moderateScale(8),
    fontSize: FONTS.size.S,
  },
  area: { fontSize: FONTS.size.S },
  hint: { marginTop: METRICS.gutter.xs },
});
