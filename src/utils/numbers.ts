type Amount = number | string | null | undefined;

const NO_BREAK_SPACE = '\u00a0';
const SHORT_UNITS = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

const round = (value: number, decimals: number) => Number(value.toFixed(Math.max(decimals, 0)));

// Written by hand: what Intl knows of Indonesian differs from phone to phone.
function indonesianNumber(amount: Amount, currency = '') {
  const value = Number(amount);
  const hundredths = Number.isFinite(value) ? Math.round(Math.abs(value) * 100) : 0;
  const whole = String(Math.floor(hundredths / 100)).replace(/\B(?=(\d{3})+$)/g, '.');
  const fraction = String(hundredths % 100)
    .padStart(2, '0')
    .replace(/0+$/, '');
  const sign = value < 0 && hundredths > 0 ? '-' : '';
  return `${sign}${currency}${whole}${fraction && `,${fraction}`}`;
}

/** "10.000" */
export const numberWithSeparator = (amount: Amount) => indonesianNumber(amount);

/** "Rp 10.000" */
export const formatToRupiah = (amount?: Amount) => indonesianNumber(amount, `Rp${NO_BREAK_SPACE}`);

export function abbreviateNumber(value?: number | null, decimals = 1) {
  if (value === undefined || value === null) return '';
  if (value === 0) return '0';
  const unit = value >= 10_000 && SHORT_UNITS.find(([size]) => value >= size);
  return unit ? `${round(value / unit[0], decimals)}${unit[1]}` : value;
}

/** The unit is "GB" whatever the size. */
export function formatBytes(amount: Amount, decimals = 0, withUnit = true) {
  const size = Number(amount);
  if (!size) return '0';
  const value = size < 1 ? size : round(size / 1024 ** Math.floor(Math.log2(size) / 10), decimals);
  return withUnit ? `${value} GB` : value;
}

export const getValuePercentage = (text?: string | null) => text?.match(/\d+%/)?.[0] ?? null;

/** For a server's text: no line ends between "Rp" and its figure. */
export const keepAmountsWhole = (text: string) => text.replace(/\bRp (?=\d)/g, `Rp${NO_BREAK_SPACE}`);
