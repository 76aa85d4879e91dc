import { View } from 'react-native';
import Svg, { Defs, Mask, Rect } from 'react-native-svg';
import { METRICS, sheet } from '@/components';
import { Camera, type Photo } from '@/libraries';
import { Caption, CloseCamera, DIMMED, RetakeOrSave, Shutter, Still } from '../camera/parts';
import { DOCUMENT_PHOTO, useCapture } from '../camera/useCapture';

type Props = {
  /** "SIM" for a SIM card, anything else for the ID card. */
  type?: string;
  cameraType?: 'back' | 'front';
  mirrorImage?: boolean;
  onPressCamera?: (photo: Photo) => void;
  onPressBack?: () => void;
};

export function TakePhotoSquare({ type = 'SIM', cameraType = 'back', mirrorImage = false, ...on }: Props) {
  const { camera, photo, take, retake, save } = useCapture('TakePhotoSquare', DOCUMENT_PHOTO);

  return (
    <View style={styles.page}>
      {photo ? <Still photo={photo} /> : <Camera ref={camera} facing={cameraType} mirror={mirrorImage} flash="auto" />}
      <View style={styles.band}>
        <Caption text={type === 'SIM' ? 'requestSimCard.takePhoto.sim' : 'requestSimCard.takePhoto.ktp'} />
      </View>
      <View style={styles.strip}>
        <Svg width="100%" height="100%">
          <Defs>
            <Mask id="cardWindow">
              <Rect width="100%" height="100%" fill="white" />
              <Rect x="10%" y="15%" width="80%" height="70%" rx={10} fill="black" />
            </Mask>
          </Defs>
          <Rect width="100%" height="100%" fill={DIMMED} mask="url(#cardWindow)" />
        </Svg>
      </View>
      <View style={styles.band}>
        <View style={styles.controls}>
          {photo ? (
            <RetakeOrSave onRetake={retake} onSave={() => save(saved => on.onPressCamera?.(saved))} />
          ) : (
            <Shutter onPress={take} />
          )}
        </View>
      </View>
      {!photo && <CloseCamera onPress={on.onPressBack} />}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: 'black' },
  band: { flex: 1, justifyContent: 'flex-end', backgroundColor: DIMMED },
  // A whole number, or a seam shows between the strip and the bands.
  strip: { height: Math.round(METRICS.window.height * 0.2) * 2 },
  controls: { marginBottom: METRICS.gutter.xl },
});
