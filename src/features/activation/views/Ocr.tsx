import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, Overlay, sheet, Text, Theme } from '@/components';
import {
  Camera,
  hasNativeDriver,
  isIos,
  useReducedMotion,
  type Photo,
  type TextBlock,
  type WordBox,
} from '@/libraries';
import { findNik } from '../camera/nik';
import { Caption, CloseCamera, DIMMED, RetakeOrSave } from '../camera/parts';
import { useCapture } from '../camera/useCapture';

export type OcrResult = [path: string, nik: string];

type Props = { type?: string; onPressOcr?: (result: OcrResult) => void; onPressBack?: () => void };

const CARD_PHOTO = { quality: 0.5, width: 1280 };

const pathOf = ({ uri }: Photo) => (isIos ? uri.replace('file:/', '') : uri);

/** Takes the ID card's picture by itself, as soon as it has read the number. */
export function Ocr({ type, onPressOcr, onPressBack }: Props) {
  const { camera, photo, isTaking, take, retake, save } = useCapture('Ocr', CARD_PHOTO);
  const [found, setFound] = useState<{ nik: string; box: WordBox }>();
  const caption = type === 'unreg' ? 'label.scanKTPUnregProcess' : 'label.scanKTPProcess';

  function read(blocks: TextBlock[]) {
    const word = findNik(blocks);
    if (word && take()) setFound(word);
  }

  if (photo && found) {
    return (
      <View style={[styles.page, styles.review]}>
        <Image id="StillPicture" source={photo} style={styles.still} />
        <Caption text={caption} />
        <RetakeOrSave onRetake={retake} onSave={() => save(saved => onPressOcr?.([pathOf(saved), found.nik]))} />
        <CloseCamera onPress={onPressBack} />
      </View>
    );
  }

  return (
    <View style={styles.page}>
      <Camera ref={camera} onText={read} />
      <View style={[styles.band, styles.top]}>
        <Caption text={caption} style={styles.caption} />
      </View>
      <View style={styles.middle}>
        <View style={styles.strip} />
        <View style={styles.window}>
          <GuideMark />
        </View>
        <View style={styles.strip} />
      </View>
      <View style={[styles.band, styles.bottom]}>
        <Button white transparent title="button.back" onPress={() => onPressBack?.()} style={styles.back} />
      </View>
      {isTaking && <View style={[styles.outline, found?.box]} />}
      <CloseCamera onPress={onPressBack} />
      <Overlay visible={isTaking} placement="center" animation="fade">
        <View style={styles.waiting}>
          <ActivityIndicator color={Theme.primary()} />
          <Text md text="label.pleaseWait" />
        </View>
      </Overlay>
    </View>
  );
}

function GuideMark() {
  const [opacity] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return opacity.setValue(0.6);
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 500, useNativeDriver: hasNativeDriver });
    const pulse = Animated.loop(Animated.sequence([fadeTo(0.6), fadeTo(0.1)]), { iterations: 4000 });
    pulse.start();
    return () => pulse.stop();
  }, [opacity, isStill]);
  return <Animated.View style={[styles.mark, { opacity }]} />;
}

const { gutter } = METRICS;

const styles = sheet({
  page: { flex: 1, backgroundColor: 'black' },
  band: { flex: 1, backgroundColor: DIMMED },
  top: { justifyContent: 'flex-end' },
  caption: { marginBottom: gutter.s },
  middle: { flex: 1, flexDirection: 'row' },
  strip: { width: '5%', backgroundColor: DIMMED },
  window: { flex: 1, borderWidth: 1, borderColor: Theme.light },
  mark: { position: 'absolute', top: 23, left: 50, width: 148, height: 18, borderWidth: 2, borderColor: Theme.light },
  bottom: { alignItems: 'center', justifyContent: 'center' },
  back: { width: moderateScale(155) },
  outline: { position: 'absolute', borderWidth: 1, borderColor: Color.sunnyYellow100 },
  waiting: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: gutter.s,
    padding: gutter.m,
    borderRadius: gutter.s,
    backgroundColor: Theme.light,
  },
  review: { alignItems: 'center', justifyContent: 'center', gap: gutter.s },
  still: { width: isIos ? 250 : 300, height: 200, borderRadius: 10 },
});
