/*
 * Draws an amount as untranslated text, formatted by readAmount.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { readAmount, type AmountFormat } from './amountNotation';
import { Text, type TextLook } from './Text';

export type NumberProps = {
  value?: number | string | null;
  currency?: boolean;
  bold?: boolean;
  style?: StyleProp<TextStyle>;
  textProps?: TextLook & { animated?: false };
  formatProps?: AmountFormat & { value?: number | string | null };
};

function Amount({ value = 0, currency, bold, style, textProps, formatProps }: NumberProps) {
  // formatProps is spread last, so its value and prefix win over the plain props. The default of 0
  // replaces only undefined; a null value goes on to readAmount.
  const settings = { value, prefix: currency ? 'Rp\u00a0' : '', ...formatProps };
  return (
    <Text translate={false} md bold={bold} style={style} {...textProps}>
      {readAmount(settings.value, settings).formattedValue}
    </Text>
  );
}

export { Amount as Number };
