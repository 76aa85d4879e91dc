import { useStepBack } from '@/components';
import { CameraGate } from '@/features/activation/camera/CameraGate';
import { TakePhotoSquare as SquareCamera } from '@/features/activation/views/TakePhotoSquare';
import type { Photo } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { setDocumentPhoto } from '../capture/photos';

declare module '@/navigation/routes' {
  interface RouteParams {
    TAKEPHOTOSQUARE: { guideType?: string };
  }
}

export function TakePhotoSquare({ route }: ScreenProps<'TAKEPHOTOSQUARE'>) {
  const dispatch = useAppDispatch();
  const stepBack = useStepBack();
  const guideType: string = route.params?.guideType ?? '';

  function keep(photo: Photo) {
    dispatch(setDocumentPhoto(guideType === 'SIM' ? 'imgSIM' : 'imgKTP', photo));
    stepBack();
  }

  return (
    <CameraGate testID="screen-TakePhotoSquare" onClose={stepBack}>
      <SquareCamera type={guideType} onPressCamera={keep} onPressBack={stepBack} />
    </CameraGate>
  );
}
