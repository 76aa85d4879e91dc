/*
 * Passes the page's OTP props to the modal under the modal's own names, keeping it closed when the
 * caller says nothing about visibility.
 */
import type { OtpInvitationProps } from '@/features/receipts/pageProps';
import { ModalFirstTimeOTP } from '../ModalFirstTimeOTP';

export function OtpInvitation({
  otpModalVisible = false,
  navigateOtpSetting,
  onPressCloseOtpSetting,
}: OtpInvitationProps) {
  return (
    <ModalFirstTimeOTP
      modalVisible={otpModalVisible}
      onCloseModal={onPressCloseOtpSetting}
      navigateOtpSetting={navigateOtpSetting}
    />
  );
}
