import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Image } from '@/components/controls/Image';
import { sheet } from '@/components/theme';
import { moved, scaled, UNZOOMED, type Frame, type Zoom } from './zoom';

type Props = { uri?: string | null; frame: Frame; isZoomed: boolean; onZoomChange: (isZoomed: boolean) => void };

/** Follows the fingers without a render. */
function createLens() {
  let zoom = UNZOOMED;
  const scale = new Animated.Value(zoom.scale);
  const shift = new Animated.ValueXY();
  return {
    transform: [...shift.getTranslateTransform(), { scale }],
    read: () => zoom,
    set(next: Zoom) {
      zoom = next;
      scale.setValue(next.scale);
      shift.setValue(next);
    },
  };
}

const BARELY_ZOOMED = 1.05;

/** The pager around it holds `isZoomed`, since it has to stand still while a finger drags the picture. */
export function ZoomablePicture({ uri, frame, isZoomed, onZoomChange }: Props) {
  const [lens] = useState(createLens);

  useEffect(() => {
    if (!isZoomed) lens.set(UNZOOMED);
  }, [lens, isZoomed]);

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(() => onZoomChange(true))
    .onChange(({ scaleChange, focalX: x, focalY: y }) => lens.set(scaled(lens.read(), scaleChange, { x, y }, frame)))
    .onEnd(() => onZoomChange(lens.read().scale > BARELY_ZOOMED));
  const drag = Gesture.Pan()
    .runOnJS(true)
    .enabled(isZoomed)
    .maxPointers(1)
    .onChange(({ changeX: x, changeY: y }) => lens.set(moved(lens.read(), { x, y }, frame)));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, drag)} touchAction={isZoomed ? 'none' : 'pan-x'}>
      <View collapsable={false} style={[styles.frame, frame]}>
        <Animated.View style={{ transform: lens.transform }}>
          {!!uri && <Image source={{ uri }} resizeMode="contain" style={frame} />}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = sheet({ frame: { overflow: 'hidden' } });
