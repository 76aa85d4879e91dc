import { demoNumbers } from './demoAccounts';
import { paidJoinOrder } from './features/activation/state';
import { internationalNumber, type World } from './kit';

/** Whom a visitor of the start page can be, and what for. Further numbers stand in the README. */
const people: [phone: string, purpose: string][] = [
  [demoNumbers.active, 'Sari, who has it all'],
  [demoNumbers.friend, 'Bima, to send gifts to'],
  ['6281234567890', 'A newcomer'],
  [demoNumbers.paid, 'Intan, with a new SIM'],
  [demoNumbers.pendingPayment, 'Raka, who has yet to pay'],
];

const asTyped = (phone: string) => internationalNumber(phone).replace(/^62(\d{3})(\d{4})/, '$1 $2 ');

/** The cards of those who are signed in. One that was just bought has its number before the account does. */
const simCards = ({ accounts }: World) =>
  accounts.signedIn.flatMap(account => {
    const number = paidJoinOrder(account)?.record.msisdn ?? (account.account_status === 'activated' && account.phone);
    return number ? [[asTyped(number), account.name || 'The newcomer']] : [];
  });

/** What the start page shows beside the phone. */
export const guide = (world: World) => ({
  people: people.map(([phone, purpose]) => [asTyped(phone), purpose]),
  simCards: simCards(world),
});
