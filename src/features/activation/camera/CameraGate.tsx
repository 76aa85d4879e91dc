import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button, logFailure, METRICS, moderateScale, sheet, StatusBarInk, Text, Theme } from '@/components';
import type { TextKey } from '@/languages/types';
import { openAppSettings } from '@/libraries';
import { CloseCamera } from './parts';
import { useCameraPermission } from './useCameraPermission';

type Props = {
  testID: string;
  /** Without it the prompt returns for as long as the phone lets it. */
  asksOnce?: boolean;
  deniedText?: TextKey;
  onClose: () => void;
  children: ReactNode;
};

/** A black page that mounts its children once the camera may be used. */
export function CameraGate({ testID, asksOnce = false, deniedText, onClose, children }: Props) {
  const isGranted = useCameraPermission(asksOnce);
  return (
    <View testID={testID} style={styles.screen}>
      <StatusBarInk color={Theme.light} />
      {isGranted && children}
      {isGranted === false && (
        <View testID="CameraDenied" style={styles.denied}>
          <Text h3 center role="heading" color={Theme.light} text="requestSimCard.activation.scanBarcodeDeniedTitle" />
          <Text
            md
            center
            color={Theme.light}
            text={deniedText ?? 'requestSimCard.activation.cameraDenied'}
            style={styles.reason}
          />
          <Button title="button.openSettings" onPress={() => openAppSettings().catch(logFailure)} />
        </View>
      )}
      {!isGranted && <CloseCamera onPress={onClose} />}
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: 'black' },
  denied: { marginTop: moderateScale(200), paddingHorizontal: gutter.xl },
  reason: { marginTop: gutter.xs, marginBottom: gutter.m, lineHeight: moderateScale(22) },
});
