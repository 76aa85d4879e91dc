import { View } from 'react-native';
import { METRICS, sheet, Theme, useInsets } from '@/components';
import { Camera, type Photo } from '@/libraries';
import { Caption, CloseCamera, DIMMED, RetakeOrSave, Shutter, Still } from '../camera/parts';
import { DOCUMENT_PHOTO, useCapture } from '../camera/useCapture';

type Props = {
  cameraType?: 'back' | 'front';
  mirrorImage?: boolean;
  onPressCamera?: (photo: Photo) => void;
  onPressBack?: () => void;
};

/** The user with the ID card: one window for the face, one for the card. */
export function TakeFoto({ cameraType = 'back', mirrorImage = false, onPressCamera, onPressBack }: Props) {
  const { camera, photo, take, retake, save } = useCapture('TakeFoto', DOCUMENT_PHOTO);
  const { top } = useInsets();
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;

  return (
    <View style={styles.page}>
      {photo ? <Still photo={photo} /> : <Camera ref={camera} facing={cameraType} mirror={mirrorImage} flash="auto" />}
      <View style={[styles.dimmed, { height: Math.max(top, 30) }]} />
      <View style={[styles.row, styles.face]}>
        <View style={[styles.dimmed, styles.wide]} />
        <View style={styles.window} />
        <View style={[styles.dimmed, styles.wide]} />
      </View>
      <View style={[styles.dimmed, styles.gap]} />
      <View style={[styles.row, styles.card]}>
        <View style={[styles.dimmed, styles.narrow]} />
        <View style={styles.window} />
        <View style={[styles.dimmed, styles.narrow]} />
      </View>
      <View style={[styles.dimmed, styles.footer, { paddingBottom }]}>
        <Caption text="requestSimCard.takePhoto.selfie" />
        {photo ? (
          <RetakeOrSave onRetake={retake} onSave={() => save(saved => onPressCamera?.(saved))} />
        ) : (
          <Shutter onPress={take} />
        )}
      </View>
      {!photo && <CloseCamera onPress={onPressBack} />}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: 'black' },
  dimmed: { backgroundColor: DIMMED },
  row: { flexDirection: 'row' },
  face: { flex: 1 },
  card: { height: 175 },
  wide: { width: 60 },
  narrow: { width: 20 },
  gap: { height: 20 },
  window: { flex: 1, borderWidth: 1, borderColor: Theme.light },
  footer: { gap: METRICS.gutter.s, paddingTop: 20 },
});
