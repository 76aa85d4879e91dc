import { demoNumbers } from '../../sandbox/demoAccounts';
import { danaOf } from '../../sandbox/features/payments/linkedWallet';
import type { Fixtures, Places } from '../support/places';

const link =
  (isPreferred: boolean) =>
  ({ backend }: Fixtures) =>
    Object.assign(danaOf(backend.accounts.get(demoNumbers.active)), { isLinked: true, isPreferred });

async function chooseDana({ app }: Fixtures) {
  await app.dispatch('getEwalletList');
  await app.dispatch('getEwalletDanaBalance');
  await app.dispatch('setEwalletDetail', (await app.state()).ewallet.ewalletList.dana);
}

export const places: Places = {
  unlinked: { route: 'LINKPAYMENT', shows: 'Wallet-dana' },
  linked: { route: 'LINKPAYMENT', prepare: link(true), shows: ({ page }) => page.getByText('150.000') },
  detail: { route: 'LINKPAYMENTDETAIL', prepare: link(false), before: chooseDana, shows: 'UnlinkWallet' },
  binding: {
    route: 'LINKPAYMENTWEBVIEW',
    prepare({ backend, language }) {
      danaOf(backend.accounts.get(demoNumbers.active)).attempt = { id: 'visit', isEnglish: language === 'en' };
    },
    params: ({ app }) => ({ prefix: 'dana', source: { uri: `${app.origin}/wallet/dana/login?state=visit` } }),
    shows: ({ page }) => page.getByTestId('webView').contentFrame().locator('button[value="link"]'),
  },
};
