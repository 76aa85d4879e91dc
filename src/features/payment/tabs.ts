/*
 * Builds the two tabs with a wallet's instructions and terms, opening on the instructions, under a
 * see-through LinkPaymentTab bar at the top.
 */
import { tabNavigator } from '@/navigation/tabNavigator';
import type { EwalletState } from '@/store/slices/ewallet';
import { LinkPaymentTab } from './views/LinkPaymentTab';
import { WalletInstructions, WalletTerms } from './wallets/leaflets';

export const WalletTabs = tabNavigator<{ ewalletDetail: EwalletState }>({
  tabs: { LINKPAYMENTINTRUCTION: () => WalletInstructions, LINKPAYMENTTNC: () => WalletTerms },
  home: 'LINKPAYMENTINTRUCTION',
  bar: LinkPaymentTab,
  barPosition: 'top',
  isSeeThrough: true,
});
