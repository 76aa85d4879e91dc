/*
 * Lays one step of a tour over the screen: a highlighted copy of the element, an arrow and a
 * tooltip with the buttons. The measured place fixes the highlight, and from it follow the
 * tooltip's side and distance. While mounted it holds the step through `holdStep`; a button
 * changes the tour first and then tells the caller's callback. `onShow` and `onHide` follow
 * mounting and unmounting, not the buttons.
 */
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useWindowInsets } from '@/components/controls/useInsets';
import { Overlay } from '@/components/organisms/Overlay';
import { Color, METRICS, sheet } from '@/components/theme';
import { Arrow } from './Arrow';
import { arrowTip, highlightOf, roomierSide } from './geometry';
import { useCoachmark } from './hooks';
import { Tooltip } from './Tooltip';
import { CoachmarkPosition, type ArrowPosition, type CoachmarkStep } from './types';
import type { Place } from './usePlace';

export type StepProps = {
  /** The counter's first number. */
  order?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  toolTipPosition?: ArrowPosition;
  onShow?: () => unknown;
  onHide?: () => unknown;
  onPressNext?: () => unknown;
  onPressPrev?: () => unknown;
  onPressStop?: () => unknown;
  onPressClose?: () => unknown;
  children: ReactNode;
};

const { gutter } = METRICS;
const HIDE_REPORT_DELAY = 100;

// The measured place already holds whatever moved the element's wrapper.
const withoutOffsets = (style: StyleProp<ViewStyle>): ViewStyle =>
  Object.fromEntries(
    Object.entries(StyleSheet.flatten(style) ?? {}).filter(([name]) => !/^(margin|max|min|transform)/.test(name)),
  );

export function StepOverlay({ step, place, ...props }: StepProps & { step: CoachmarkStep; place: Place }) {
  // `tour` goes on to the tooltip. Its `skippedBefore` is taken off the counter, so step 3 with
  // one step skipped before it is numbered 2.
  const { goToNext, goToPrev, stop, holdStep, ...tour } = useCoachmark();
  const insets = useWindowInsets();
  // Never set back: one mounted step accepts one answer.
  const isAnswered = useRef(false);

  // Effect events read the latest callbacks without being dependencies, so a new `onShow` from a
  // render does not release the step and take it again.
  const reportShown = useEffectEvent(() => props.onShow?.());
  // Nothing clears this timer, so the report still arrives 100 ms after the component has gone.
  const reportHidden = useEffectEvent(() => setTimeout(() => props.onHide?.(), HIDE_REPORT_DELAY));
  useEffect(() => {
    const release = holdStep();
    reportShown();
    return () => {
      release();
      reportHidden();
    };
  }, [holdStep]);

  // The buttons stay on the screen while the overlay fades.
  function answer(operation: () => void, report?: () => unknown) {
    if (isAnswered.current) return;
    // Set before the operation, so that a quick second tap cannot move the tour twice.
    isAnswered.current = true;
    operation();
    report?.();
  }
  // Finishing also stops the tour, but reports to `onPressStop` instead.
  const close = () => answer(stop, props.onPressClose);

  const config = step.configStep ?? {};
  const { borderRadius = 8, bgColor = Color.white, borderColor = Color.freshOrange100 } = config;
  const { frame, copy } = highlightOf(place.element, config);
  const position = props.toolTipPosition ?? roomierSide(place.element, place.stage);
  // The position names the arrow's side of the tooltip: an arrow on top means that the tooltip is
  // below the element.
  const isBelow = position === CoachmarkPosition.TOP;
  // With a stage 800 high and a frame 50 high at 600, this is 650 from the top for a tooltip
  // below, or 200 from the bottom for one above.
  const toFrame = isBelow ? frame.top + frame.height : place.stage.height - frame.top;
  // Reversing the column makes the spacer start from the bottom edge. Only the far end is padded,
  // since padding at the spacer's end would add to the measured distance.
  const column = isBelow
    ? { paddingBottom: insets.bottom + gutter.xs }
    : ({ flexDirection: 'column-reverse', paddingTop: insets.top + gutter.s } as const);

  return (
    <Overlay visible placement="fill" backdropColor="rgba(0,0,0,0.6)" label={step.title} onRequestClose={close}>
      <View style={[styles.frame, frame, { borderRadius, borderColor, backgroundColor: bgColor }]}>
        <View style={[withoutOffsets(props.contentContainerStyle), styles.copy, copy]}>{props.children}</View>
      </View>
      <View style={[styles.column, column]}>
        <View style={[styles.spacer, { height: toFrame + gutter.xs }]} />
        <Arrow position={position} tip={arrowTip(frame, place.stage, gutter.m, config.arrowDirection)} />
        <Tooltip
          {...tour}
          step={step}
          order={(props.order ?? step.order) - tour.skippedBefore}
          onNext={() => answer(goToNext, props.onPressNext)}
          onPrev={() => answer(goToPrev, props.onPressPrev)}
          onFinish={() => answer(stop, props.onPressStop)}
          onClose={close}
          style={styles.tooltip}
        />
      </View>
    </Overlay>
  );
}

/**
 * The tooltip's side margin is the same `gutter.m` that is handed to `arrowTip`, so the two change
 * together.
 */
const styles = sheet({
  frame: { position: 'absolute', overflow: 'hidden', userSelect: 'none' },
  copy: { position: 'absolute' },
  column: { flex: 1, pointerEvents: 'box-none', userSelect: 'none' },
  // It gives way where the room runs out, so the tooltip moves over its element rather than off the screen.
  spacer: { flexShrink: 1, pointerEvents: 'none' },
  tooltip: { marginHorizontal: gutter.m },
});
