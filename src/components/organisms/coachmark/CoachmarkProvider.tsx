import { createContext, createRef, useState, type ReactNode, type RefObject } from 'react';
import { View } from 'react-native';
import { sheet } from '@/components/theme';
import { createTourGuide, type TourGuide } from './tourGuide';

export const CoachmarkContext = createContext<{ guide: TourGuide; stage: RefObject<View | null> } | null>(null);

/** Goes right around the `OverlayHost`: elements are measured against this view, wherever the system's bars put it. */
export function CoachmarkProvider({ children }: { children: ReactNode }) {
  const [value] = useState(() => ({ guide: createTourGuide(), stage: createRef<View>() }));
  const { stage } = value;
  return (
    <CoachmarkContext value={value}>
      <View ref={stage} collapsable={false} style={styles.stage}>
        {children}
      </View>
    </CoachmarkContext>
  );
}

const styles = sheet({ stage: { flex: 1 } });
