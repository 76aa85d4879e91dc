import { View } from 'react-native';
import { BottomSheet, Button, Color, Image, METRICS, moderateScale, Overlay, sheet, Text } from '@/components';
import type { Action } from '@/features/receipts/pageProps';
import { PAGE_MARGIN } from '@/features/receipts/StatusPage';

type Props = { modalVisible?: boolean; onCloseModal?: Action; navigateOtpSetting?: Action };

export function ModalFirstTimeOTP({ modalVisible = false, onCloseModal, navigateOtpSetting }: Props) {
  const close = () => onCloseModal?.();
  return (
    <Overlay
      visible={modalVisible}
      placement="bottom"
      animation="fade"
      backdropColor={Color.darkTransparent50}
      onRequestClose={close}
    >
      <BottomSheet testID="ModalFirstTimeOTP" style={styles.sheet}>
        <Image source="img-otp-request" resizeMode="contain" style={styles.picture} />
        <Text h3 role="heading" text="otp.welcomeModal.title" />
        <View style={styles.column}>
          <Text color={Color.grey100} text="otp.welcomeModal.desc" style={styles.desc} />
          <Button
            name="OpenSettingId"
            title="otp.welcomeModal.btnSetting"
            onPress={() => navigateOtpSetting?.()}
            style={styles.button}
          />
          <Button transparent name="LatterId" title="otp.welcomeModal.btnLater" onPress={close} style={styles.button} />
        </View>
      </BottomSheet>
    </Overlay>
  );
}

const styles = sheet({
  sheet: { paddingHorizontal: PAGE_MARGIN, paddingTop: METRICS.gutter.m, overflow: 'hidden' },
  column: { width: '65%', gap: METRICS.gutter.xs },
  desc: { marginVertical: METRICS.gutter.xs, lineHeight: moderateScale(20) },
  button: { width: moderateScale(155), height: moderateScale(44) },
  picture: { position: 'absolute', right: 0, bottom: 0, width: '38%', height: moderateScale(189) },
});
