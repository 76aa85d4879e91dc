import { useStepBack } from '@/components';
import { deletePhoto } from '@/libraries';
import { Ocr, type OcrResult } from '../views/Ocr';
import { CameraGate } from './CameraGate';

export type NikScanParams = { onChangeText?: (value: string, field: 'nik') => void };

type Props = { testID: string; type?: 'unreg'; params?: NikScanParams };

/** Hands the number to the form beneath, and keeps no picture of the card. */
export function NikScanPage({ testID, type, params }: Props) {
  const stepBack = useStepBack();

  function handOver([picture, nik]: OcrResult) {
    deletePhoto(picture);
    // A link can put any text among the parameters.
    if (typeof params?.onChangeText === 'function') params.onChangeText(nik, 'nik');
    stepBack();
  }

  return (
    <CameraGate asksOnce testID={testID} onClose={stepBack}>
      <Ocr type={type} onPressOcr={handOver} onPressBack={stepBack} />
    </CameraGate>
  );
}
