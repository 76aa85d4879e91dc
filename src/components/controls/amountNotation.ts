export type AmountFormat = { prefix?: string; thousandSeparator?: string; decimalSeparator?: string };

type Amount = number | string | null | undefined;

function split(amount: number | string, decimalSeparator: string) {
  const text = String(amount);
  const [whole, ...decimals] = text.split(typeof amount === 'number' ? '.' : decimalSeparator);
  const digits = (part: string) => part.replace(/\D/g, '');
  return {
    isNegative: /^\D*-/.test(text),
    whole: digits(whole).replace(/^0+(?=\d)/, ''),
    fraction: digits(decimals.join('')),
  };
}

/** Unlike a price in a sentence, it is never rounded. A text is read as it would be shown: "10.000" is ten thousand. */
export function readAmount(amount: Amount, format: AmountFormat = {}) {
  const { prefix = '', thousandSeparator = '.', decimalSeparator = ',' } = format;
  // Below a millionth a number is written with an exponent, and is only the residue of a subtraction.
  const plain = typeof amount === 'number' && Math.abs(amount) < 1e-6 ? 0 : amount;
  const { isNegative, whole, fraction } = split(plain ?? '', decimalSeparator);
  if (!whole && !fraction) return { formattedValue: '', value: '', floatValue: undefined };

  const sign = isNegative ? '-' : '';
  const grouped = (whole || '0').replace(/\B(?=(\d{3})+$)/g, thousandSeparator);
  const value = `${sign}${whole || '0'}${fraction && `.${fraction}`}`;
  return {
    formattedValue: `${sign}${prefix}${grouped}${fraction && decimalSeparator + fraction}`,
    value,
    floatValue: Number(value),
  };
}

export type AmountReading = ReturnType<typeof readAmount>;
