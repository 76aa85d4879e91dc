import type { BonusDetail, OrderDetail } from '@/store/slices/order';
import type { ProfileState } from '@/store/slices/profile';
import type { CatalogTitles } from './receiptLines';

export type Action = () => unknown;

export type PageProfile = Pick<ProfileState, 'name' | 'phone' | 'languagePreference' | 'accountStatus' | 'isActivated'>;

/** Without an order a page draws nothing. */
export type OrderPageProps = {
  profile?: PageProfile | null;
  orderDetail?: OrderDetail | null;
  bonusDetail?: BonusDetail | null;
  catalogPackage?: CatalogTitles | null;
};

/**
 * "Top" leads to the dashboard and "bottom" changes the method, except at an outlet: there "top" looks for the nearest
 * one, "bottom" leads to the dashboard and the change has its own action.
 */
export type PendingPageProps = OrderPageProps & {
  onPressTop?: Action;
  onPressBottom?: Action;
  onPressChangePayment?: Action;
  onPressPaymentInstruction?: Action;
};

export type OtpInvitationProps = {
  otpModalVisible?: boolean;
  navigateOtpSetting?: () => void;
  onPressCloseOtpSetting?: () => void;
};

export type PickUpPageProps = OrderPageProps & {
  language?: string;
  reload?: Action;
  onPressBottom?: Action;
  onPressPickupInstruction?: Action;
};
