import { demoNumbers } from '../../sandbox/demoAccounts';
import { programmeOf } from '../../sandbox/features/referral/state';
import type { AppPlace, Places } from '../support/places';

const landing: AppPlace = {
  route: 'REFERRALLANDINGPAGE',
  as: 'nobody',
  before: ({ app }) => app.dispatch('setReferralCode', 'SARI851'),
  shows: 'ClaimBonusBtn',
};

export const places: Places = {
  entry: { route: 'REFERRALENTRY', shows: ({ page }) => page.getByRole('heading', { name: /GB/ }) },
  qrCode: {
    route: 'REFERRALQRCODE',
    params: { shareUrl: 'https://kelvo.example/deeplink?code=SARI851&action=referral&type=referral' },
    shows: 'QrCode',
  },
  howItWorks: { route: 'REFERRALHOWTOWORKS', shows: 'ShareReferralBtn', isLong: true },
  history: { route: 'REFERRALHISTORY', shows: 'ReferredFriend' },
  noHistory: { route: 'REFERRALHISTORY', as: demoNumbers.friend, shows: 'NoReferrals' },
  landing,
  ended: { ...landing, prepare: ({ backend }) => (programmeOf(backend.world).hasEnded = true) },
};
