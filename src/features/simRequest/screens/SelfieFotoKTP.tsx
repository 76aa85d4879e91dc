import { useStepBack } from '@/components';
import { CameraGate } from '@/features/activation/camera/CameraGate';
import { TakeFoto } from '@/features/activation/views/TakeFoto';
import type { Photo } from '@/libraries';
import { useAppDispatch } from '@/store/hooks';
import { setDocumentPhoto } from '../capture/photos';

declare module '@/navigation/routes' {
  interface RouteParams {
    SELFIEFOTOKTP: { guideType?: string };
  }
}

export function SelfieFotoKTP() {
  const dispatch = useAppDispatch();
  const stepBack = useStepBack();

  function keep(photo: Photo) {
    dispatch(setDocumentPhoto('imgSelfieWithKTP', photo));
    stepBack();
  }

  return (
    <CameraGate testID="screen-SelfieFotoKTP" onClose={stepBack}>
      <TakeFoto mirrorImage cameraType="front" onPressCamera={keep} onPressBack={stepBack} />
    </CameraGate>
  );
}
