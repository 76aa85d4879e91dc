import type { RouteName } from '@/navigation/routes';

/** The routes whose screen view the navigator reports. The others report their own with their events. */
export const screenViewNames: Partial<Record<RouteName, string>> = {
  ONBOARDING: 'Welcome Page',
  CHOOSEPACKAGE: 'Choose Package rOduz',
  AUTHMENU: 'Create Account',
  CHOOSENUMBER: 'Choose Number',
  DELIVERYOPTION: 'Choose Delivery',
  DELIVERYSIM: 'Delivery',
  DELIVERYMAPGOSEND: 'Delivery Go-Send',
  PICKUP: 'Pick Up',
  PAYMENTOVO: 'OVO Payment',
  PAYMENTJENIUS: 'Jenius Payment',
  CAMPAIGNLIST: 'Pojok Hiburan',
  VOUCHERPROFILEMENU: 'Voucher Code',
  VOUCHERPROFILEREDEEMSUCCESS: 'Voucher Success',
  PROFILE: 'Profile Page',
  LOYALTYSTATUS: 'Loyalty Page',
  MEMBERSHIPSTATUS: 'Membership Page',
  LOYALTYREWARDLIST: 'Rewards',
  LISTREWARDBYCATEGORY: 'Rewards Category',
  DETAILLOYALTYREWARD: 'Rewards Detail',
  DETAILVOUCHERREWARD: 'Voucher Detail',
  VOUCHERPAYMAENTIJOIN: 'Voucher Code',
  VOUCHERPAYMENTMENU: 'Voucher Code',
};
