/*
 * Draws square logos for payment methods and couriers, keyed by name. A brand appears as its name
 * in white on its colour, and a general method such as a card or a shop as a white pictogram.
 */
import { pictogram, picture, put, rect, shape } from './canvas';
import { nameTile } from './marks';
import { ink, white } from './palette';

/**
 * The inner tile has the same colour as the ground, so its edge vanishes and the words alone are
 * seen. The first line sets the scale: `Shopee` has more than 4 letters and fills the square, `Go`
 * is held to 78. At least one line is required.
 */
const named = (colour: string, ...lines: string[]) =>
  picture(
    shape(
      100,
      100,
      rect(0, 0, 100, 100, 24, colour),
      put(nameTile(lines, colour), 50, 50, lines[0].length > 4 ? 100 : 78),
    ),
    160,
  );

const drawn = (colour: string, name: string) =>
  picture(shape(100, 100, rect(0, 0, 100, 100, 24, colour), put(pictogram(name, white), 50, 50, 60)), 160);

export const paymentLogos = {
  'pay-pulsa': named('#00bcf1', 'Rp'),
  'pay-gopay': named('#00a2c7', 'Go', 'Pay'),
  'pay-dana': named('#118eea', 'DANA'),
  'pay-ovo': named('#4c3494', 'OVO'),
  'pay-shopeepay': named('#ee4d2d', 'Shopee', 'Pay'),
  'pay-linkaja': named('#e82529', 'Link', 'Aja'),
  'pay-jenius': named('#00a4de', 'Jenius'),
  'pay-cc': drawn(ink, 'credit-card-fill'),
  'pay-va': drawn('#0060af', 'bank-fill'),
  'pay-vabca': named('#0060af', 'BCA'),
  'pay-vamandiri': named('#003d79', 'mandiri'),
  'pay-vabni': named('#f15a23', 'BNI'),
  'pay-briva': named('#00529c', 'BRI'),
  'pay-vapermata': named('#0a8a5f', 'Permata'),
  'pay-alfamart': named('#d71920', 'Alfa', 'mart'),
  'pay-indomaret': named('#0b5fae', 'Indo', 'maret'),
  'pay-outlet': drawn(ink, 'qr-code-bold'),
  'pay-retailink': named('#e8730f', 'R'),
  'pay-offline': drawn('#7f5fc0', 'storefront-fill'),
};

export const courierLogos = {
  'courier-jne': named('#24347f', 'JNE'),
  'courier-gosend': named('#00a511', 'Go', 'Send'),
};
