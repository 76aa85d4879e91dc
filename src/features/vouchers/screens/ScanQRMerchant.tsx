import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, Text, useHasFocus, useScreenCalls } from '@/components';
import { CameraGate } from '@/features/activation/camera/CameraGate';
import { CloseCamera } from '@/features/activation/camera/parts';
import { Camera } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { redeemByScan } from '../outlet/steps';

export function ScanQRMerchant({ navigation }: ScreenProps) {
  const { commit } = useScreenCalls();
  const hasFocus = useHasFocus();
  // Scanning waits for the popup to go, however it is closed.
  const hasPopup = useAppSelector(state => state.popup.isShow);
  const isRedeemed = useRef(false);
  const close = () => navigation.goBack();

  function redeem(outletCode: string) {
    if (isRedeemed.current || hasPopup || !hasFocus) return;
    commit(redeemByScan(outletCode), { onDone: isTaken => (isRedeemed.current = isTaken) });
  }

  return (
    <CameraGate testID="screen-ScanQRMerchant" onClose={close}>
      <Camera flash="off" onCode={redeem} />
      <View style={styles.frame} />
      <View style={styles.instruction}>
        <Text translate={false} md bold center color={Color.white}>
          Arahkan kameramu ke kode QR untuk memindai
        </Text>
      </View>
      <CloseCamera onPress={close} />
    </CameraGate>
  );
}

const SIDE = moderateScale(30);
const EDGE = moderateScale(200);

const styles = sheet({
  frame: {
    ...StyleSheet.absoluteFill,
    borderColor: Color.darkTransparent50,
    borderLeftWidth: SIDE,
    borderRightWidth: SIDE,
    borderTopWidth: EDGE,
    borderBottomWidth: EDGE,
  },
  instruction: {
    position: 'absolute',
    top: 0,
    right: SIDE,
    left: SIDE,
    justifyContent: 'flex-end',
    height: EDGE,
    paddingBottom: METRICS.gutter.m,
  },
});
