import { demoNumbers } from './demoAccounts';

/** Whom a visitor of the start page can be, and what for. Further numbers stand in the README. */
export const demoGuide: [phone: string, purpose: string][] = [
  [demoNumbers.active, 'Sari, a subscriber with a plan, coins, vouchers and a history'],
  [demoNumbers.friend, 'Bima, a second subscriber, to send gifts to'],
  [demoNumbers.registered, 'Dewi, who has yet to order a SIM'],
  [demoNumbers.paid, 'Intan, whose SIM waits to be activated'],
  [demoNumbers.pendingPayment, 'Raka, whose payment is pending'],
];
