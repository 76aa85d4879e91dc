/*
 * Lets its content be pinched larger and dragged about inside a clipped frame. Each change reads
 * the current zoom from the lens, passes it through `scaled` or `moved`, and writes the result
 * back to the animated values. Whether it is zoomed is the parent's state: a pinch reports it
 * through `onZoomChange`, and `isZoomed` coming back false resets the lens.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Image } from '@/components/controls/Image';
import { sheet } from '@/components/theme';
import { moved, scaled, UNZOOMED, type Frame, type Zoom } from './zoom';

type Props = {
  frame: Frame;
  isZoomed: boolean;
  onZoomChange: (isZoomed: boolean) => void;
  /** The way in which a finger still scrolls the pager around it. */
  scrolls?: 'across' | 'down';
  children: ReactNode;
};

/** Follows the fingers without a render. */
function createLens() {
  // A plain copy of the zoom, because each next step is computed from the last and an animated
  // value offers no direct read.
  let zoom = UNZOOMED;
  const scale = new Animated.Value(zoom.scale);
  const shift = new Animated.ValueXY();
  // The shift stands before the scale, so it is not multiplied: 10 moves the content 10 points at
  // any zoom.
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

/**
 * A pinch that ends at 1.04 counts as unzoomed and snaps back; one that ends at 1.2 stays.
 */
const BARELY_ZOOMED = 1.05;

/** The pager around it holds `isZoomed`, since it has to stand still while a finger drags the content. */
export function Zoomable({ frame, isZoomed, onZoomChange, scrolls = 'across', children }: Props) {
  const scrollDirection = scrolls === 'across' ? 'pan-x' : 'pan-y';
  const [lens] = useState(createLens);

  useEffect(() => {
    if (!isZoomed) lens.set(UNZOOMED);
  }, [lens, isZoomed]);

  // The handlers run on the JS thread, where the lens lives. Zoom is reported at the start, so
  // that the parent can hold the pager while the fingers are still moving.
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(() => onZoomChange(true))
    .onChange(({ scaleChange, focalX: x, focalY: y }) => lens.set(scaled(lens.read(), scaleChange, { x, y }, frame)))
    .onEnd(() => onZoomChange(lens.read().scale > BARELY_ZOOMED));
  // One finger drags only while zoomed; before that it belongs to the pager, and two fingers
  // belong to the pinch.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .enabled(isZoomed)
    .maxPointers(1)
    .onChange(({ changeX: x, changeY: y }) => lens.set(moved(lens.read(), { x, y }, frame)));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, drag)} touchAction={isZoomed ? 'none' : scrollDirection}>
      <View collapsable={false} style={[styles.frame, frame]}>
        <Animated.View style={{ transform: lens.transform }}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

type PictureProps = Omit<Props, 'children'> & { uri?: string | null };

export const ZoomablePicture = ({ uri, ...props }: PictureProps) => (
  <Zoomable {...props}>{!!uri && <Image source={{ uri }} resizeMode="contain" style={props.frame} />}</Zoomable>
);

const styles = sheet({ frame: { overflow: 'hidden' } });
