/*
 * Shows the page on which a phone number is entered, with +62 standing fixed before it. The
 * number, the operator's logo and the error all come from the caller; the page derives from them
 * whether the field is red, which line stands below it and whether the button works. DigitsInput
 * covers the field and takes the typing, while the visible digits, caret and placeholder are drawn
 * as plain views beneath it. Only the focus is kept here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  FormPage,
  Image,
  METRICS,
  moderateScale,
  NavigationContainer,
  sheet,
  Text,
  Theme,
} from '@/components';
import type { Language } from '@/languages/types';
import { ERROR_CODE_PAID_INACTIVE } from '@/utils/constants';
import { languageHelper } from '@/languages/languageHelper';
import { phoneText } from '@/utils/phoneNumbers';
import { PROVIDER_NOT_FOUND } from '../phone/useNumberEntry';
import { DigitsInput } from './DigitsInput';

/**
 * A number that starts with these digits is not marked invalid, even when the caller reports that
 * no provider was found.
 */
const OWN_NETWORK = '851';

type Props = {
  /**
   * The digits without the country prefix, which the page draws itself.
   */
  valuePhoneNumber?: string;
  /** The address of the operator's logo. */
  phoneProvider?: string;
  errorProviderCode?: string;
  errorProviderMessage?: string;
  language?: Language;
  /**
   * Gets the input's text as it was typed or pasted. Nothing is filtered here, unlike in CodePage,
   * so the caller has to clean it.
   */
  onChangeText: (text: string) => void;
  onPress: () => void;
  navigateBack: () => void;
};

export function LoginMsisdn(props: Props) {
  const { valuePhoneNumber: number = '', phoneProvider, errorProviderMessage, language = 'id' } = props;
  const [isFocused, setIsFocused] = useState(false);

  // Recognised by the error code, whereas isInvalid goes by the message. The two are independent,
  // and a refusal also applies to numbers on OWN_NETWORK.
  const isRefused = props.errorProviderCode === ERROR_CODE_PAID_INACTIVE;
  // With PROVIDER_NOT_FOUND as the message, "812" is invalid and "851" is not. An unfinished "85"
  // doesn't have the full prefix yet, so it counts as invalid as long as that message is set.
  const isInvalid = !number.startsWith(OWN_NETWORK) && errorProviderMessage === PROVIDER_NOT_FOUND;
  const hasError = isRefused || isInvalid;
  // A refusal wins over the other two cases and shows the caller's message as it stands. The other
  // cases use translated texts, which is why the label is later drawn with translation off.
  const label = isRefused
    ? errorProviderMessage
    : languageHelper.transformText(isInvalid ? 'msisdnAuth.label.invalid' : 'msisdnAuth.label.default', language);

  // Only isInvalid disables the button; a refusal colours the field and the label but leaves it
  // usable. For display, "0" is put before the number so that phoneText gets it in its domestic
  // form, and slice(1) then drops that first character, as +62 already stands there.
  return (
    <NavigationContainer title="msisdnAuth.navbar" onPressLeft={props.navigateBack} containerStyle={styles.screen}>
      <FormPage buttons={<Button title="button.continueNext" disabled={isInvalid} onPress={() => props.onPress()} />}>
        <Text h2 role="heading" text="msisdnAuth.input" style={styles.heading} />
        <Text html text="msisdnAuth.desc" color={Color.grey75} style={styles.description} />

        <View style={[styles.field, isFocused && styles.focused, hasError && styles.invalid]}>
          <Image source="img-msisdn" resizeMode="contain" style={styles.picture} />
          <Text translate={false} lg bold color={Color.grey75} style={styles.prefix}>
            +62
          </Text>
          <View aria-hidden style={styles.digits}>
            <Text translate={false} lg bold numberOfLines={1}>
              {number && phoneText(`0${number}`).slice(1)}
            </Text>
            <View style={[styles.caret, isFocused && styles.shownCaret]} />
            <Text translate={false} lg numberOfLines={1} color={Color.grey50}>
              {number ? '' : 'XXX XXXX XXXX'}
            </Text>
          </View>
          {!!phoneProvider && (
            <Image id="OperatorLogo" source={{ uri: phoneProvider }} resizeMode="contain" style={styles.picture} />
          )}
          <DigitsInput
            testID="PhoneNumberInput"
            aria-label={languageHelper.transformText('msisdnAuth.input', language)}
            autoComplete="tel"
            value={number}
            onChangeText={props.onChangeText}
            onFocusChange={setIsFocused}
          />
        </View>

        <Text translate={false} caption lg aria-live="polite" color={hasError ? Theme.red : Color.grey75}>
          {label}
        </Text>
      </FormPage>
    </NavigationContainer>
  );
}

/**
 * The caret takes up its width at all times and gains only a colour with the focus, so the digits
 * and the placeholder don't shift when the field is entered.
 */
const styles = sheet({
  screen: { backgroundColor: Theme.light },
  heading: { marginTop: METRICS.gutter.xs, marginBottom: METRICS.gutter.xs },
  description: { lineHeight: FONTS.size.XL },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    height: moderateScale(56),
    marginTop: METRICS.gutter.s,
    marginBottom: METRICS.gutter.xs,
    paddingHorizontal: moderateScale(12),
    borderWidth: 1.5,
    borderRadius: moderateScale(16),
    borderColor: Color.grey15,
    backgroundColor: Color.grey15,
  },
  focused: { borderColor: Theme.primary(), backgroundColor: Theme.light },
  invalid: { borderColor: Theme.red },
  picture: { width: moderateScale(26), height: moderateScale(26) },
  prefix: { flexShrink: 0 },
  digits: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  caret: { width: 2, height: FONTS.size.XL, marginLeft: 1 },
  shownCaret: { backgroundColor: Theme.primary() },
});
