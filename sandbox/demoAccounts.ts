import type { Account } from './accounts';

export const demoNumbers = {
  active: '6285100000001',
  friend: '6285100000002',
  registered: '6285100000003',
  pendingPayment: '6285100000004',
  paid: '6285100000005',
  pendingActivation: '6285100000006',
  expired: '6285100000007',
  legacy: '6285100000008',
};

const person = (name: string) => ({ name, email: `${name.toLowerCase().replace(' ', '.')}@example.com` });

const subscriber = { account_status: 'activated', is_complete_niknokk: true } as const;

export const demoAccounts: Partial<Account>[] = [
  {
    ...person('Sari Wulandari'),
    ...subscriber,
    phone: demoNumbers.active,
    birth_date: '1999-08-17',
    referral_code: 'SARI851',
    referral_detail: { name_id: '+5 GB', name_en: '+5 GB' },
  },
  { ...person('Bima Pratama'), ...subscriber, phone: demoNumbers.friend, referral_code: 'BIMA851' },
  { ...person('Dewi Lestari'), phone: demoNumbers.registered, account_status: 'registered' },
  { ...person('Raka Saputra'), phone: demoNumbers.pendingPayment, account_status: 'pending_payment' },
  { ...person('Intan Permata'), phone: demoNumbers.paid, account_status: 'paid' },
  { ...person('Yoga Nugraha'), phone: demoNumbers.pendingActivation, account_status: 'pending_activation' },
  { ...person('Maya Anggraini'), ...subscriber, phone: demoNumbers.expired, account_status: 'expired_number' },
  { ...person('Agus Santoso'), phone: demoNumbers.legacy, account_status: 'legacy_registered' },
];
