import { demoProducts } from '../support/catalogue';
import { fillCart } from '../support/orders';
import type { Fixtures, Places } from '../support/places';

const opening =
  (sheet: string, ...steps: ((fixtures: Fixtures) => Promise<unknown>)[]) =>
  async (fixtures: Fixtures) => {
    await fixtures.page.getByTestId(sheet).click();
    for (const step of steps) await step(fixtures);
  };

const unfold = ({ page }: Fixtures) => page.getByTestId('BasketToggle').click();
const edit = ({ page, text }: Fixtures) => page.getByText(text('roduz.basket.change'), { exact: true }).click();

const { shirt, monthly, topping, voiceTopping, credit } = demoProducts;
const sheet = { gallery: 'basket', shows: 'BasketSheet' };

export const places: Places = {
  cart: {
    route: 'VODAZOCART',
    before: ({ app }) => fillCart(app, [shirt, monthly, topping, voiceTopping, credit]),
    shows: 'CartGroup-credit',
    isLong: true,
  },
  emptyCart: { route: 'VODAZOCART', shows: 'CartEmpty', excuse: 'the cart is on the phone' },
  chosen: { ...sheet, open: opening('Basket') },
  renewal: { ...sheet, open: opening('Renewal', unfold, edit) },
  join: { ...sheet, open: opening('Join', edit), isLong: true },
  summary: { ...sheet, open: opening('Summary'), isLong: true },
  renewalSummary: { ...sheet, open: opening('RenewalSummary') },
};
