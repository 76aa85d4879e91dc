import { useEffect, useRef, type RefObject } from 'react';
import { View } from 'react-native';
import { useCoachmark } from './hooks';
import { StepOverlay, type StepProps } from './StepOverlay';
import type { CoachmarkStep } from './types';
import { usePlace } from './usePlace';

type Props = StepProps & { tourKey?: string; name: string; isActive?: boolean; isAnchorReady?: boolean };

function CurrentStep({ view, ...props }: StepProps & { step: CoachmarkStep; view: RefObject<View | null> }) {
  const place = usePlace(view);
  return place ? <StepOverlay {...props} place={place} /> : null;
}

/**
 * Marks its child as the element of a tour's step. The highlight draws the child a second time in an `Overlay`, so
 * the child should take no `ref`, and should get what it shows through props or the store, not a screen's context.
 */
export function Coachmark({ tourKey, name, isActive = true, isAnchorReady = true, ...props }: Props) {
  const { currentStep, unregisterStep } = useCoachmark();
  const view = useRef<View>(null);
  const claimed = useRef<string>(undefined);

  useEffect(() => {
    if (!isActive) return;
    if (claimed.current && claimed.current !== name) unregisterStep(tourKey, claimed.current);
    claimed.current = name;
  }, [isActive, name, tourKey, unregisterStep]);

  return (
    <View ref={view} collapsable={false} style={props.contentContainerStyle}>
      {props.children}
      {isActive && isAnchorReady && currentStep?.name === name && (
        <CurrentStep key={name} {...props} step={currentStep} view={view} />
      )}
    </View>
  );
}
