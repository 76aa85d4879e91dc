import { demoNumbers } from '../../sandbox/demoAccounts';
import type { Fixtures, Places } from '../support/places';

const openEditor = async ({ app, page }: Fixtures) => {
  await app.go('EDITPROFILE');
  await page.getByTestId('EditPhoto').waitFor();
};

const menu = { route: 'PROFILE', silence: 'the menu is on the phone' } as const;
const editor = { route: 'EDITPROFILE', isLong: true, silence: 'the account is known' } as const;

export const places: Places = {
  menu: { ...menu, shows: 'MyRewardsId', isLong: true },
  newcomer: { ...menu, as: demoNumbers.registered, shows: 'HelpnSupportId' },
  guest: {
    route: 'PROFILEGUEST',
    as: 'guest',
    shows: 'MyRewardsId',
    isLong: true,
    excuse: 'a guest has no coins and no rewards',
  },
  code: { route: 'SMSOTP', shows: 'screen-SmsOtp' },
  editor: { ...editor, shows: 'ProfileEmail' },
  birthday: { ...editor, as: demoNumbers.friend, shows: 'Birth-day' },
  photoMenu: {
    route: 'EDITPROFILE',
    before: openEditor,
    open: ({ page }) => page.getByTestId('EditPhoto').click(),
    shows: 'menu-backdrop',
  },
  linking: {
    route: 'EDITPROFILE',
    prepare({ backend }) {
      backend.accounts.get(demoNumbers.active).email = '';
    },
    leave: ({ page }) => page.getByTestId('socialBinding').getByRole('button').first().click(),
    shows: 'socialBinding',
  },
};
