import { useStepBack } from '@/components';
import { CameraGate } from '@/features/activation/camera/CameraGate';
import { Ocr, type OcrResult } from '@/features/activation/views/Ocr';
import { useAppDispatch } from '@/store/hooks';
import { setNoNIK } from '@/store/slices/simcard';
import { setDocumentPhoto } from '../capture/photos';

export function ScanKTP() {
  const dispatch = useAppDispatch();
  const stepBack = useStepBack();

  function keep([uri, nik]: OcrResult) {
    dispatch(setNoNIK(nik));
    dispatch(setDocumentPhoto('imgKTP', { uri }));
    stepBack();
  }

  return (
    <CameraGate testID="screen-ScanKTP" onClose={stepBack}>
      <Ocr onPressOcr={keep} onPressBack={stepBack} />
    </CameraGate>
  );
}
