import { useStepBack } from '@/components';
import { CameraGate } from '@/features/activation/camera/CameraGate';
import { vibrate } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { setActivationSerialNumber } from '@/store/slices/activation';
import { ScanBarcodeView } from '../capture/ScanBarcodeView';

export function ScanBarcode({ navigation }: ScreenProps<'SCANBARCODE'>) {
  const dispatch = useAppDispatch();
  const stepBack = useStepBack();

  function keep(data: string) {
    // The camera goes on reading while the screen slides out.
    if (!data || !navigation.isFocused()) return;
    vibrate(500);
    dispatch(setActivationSerialNumber(data));
    stepBack();
  }

  return (
    <CameraGate testID="screen-ScanBarcode" deniedText="requestSimCard.activation.scanBarcodeDenied" onClose={stepBack}>
      <ScanBarcodeView onRead={keep} onClose={stepBack} />
    </CameraGate>
  );
}
