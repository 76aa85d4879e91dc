/*
 * Gives the card pages their common frame: a titled section with a choice of layouts, a set of
 * toggled picks, and a line that prints them. A page calls usePicks, passes toggle to its cards as
 * a handler, reads has for their selected state and hands picks to the line.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Text } from '@/components/controls/Text';
import { Color, METRICS, sheet } from '@/components/theme';

/**
 * The layout names double as keys of the styles below, so a new layout needs a style of the same
 * name.
 */
type Props = { title: string; layout?: 'column' | 'scrolling' | 'grid' | 'bare'; children: ReactNode };

/** Cards on the app's own ground, between its gutters. */
export function Shelf({ title, layout = 'column', children }: Props) {
  return (
    <View>
      <Text translate={false} caption md bold color={Color.grey75} style={styles.title}>
        {title}
      </Text>
      {layout === 'scrolling' ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.scrolling}>
          {children}
        </ScrollView>
      ) : (
        <View style={styles[layout]}>{children}</View>
      )}
    </View>
  );
}

/** Every tap toggles its name, so a tap that counts twice shows as none. */
export function usePicks(...first: unknown[]) {
  // The arguments count on the first render and are ignored later.
  const [picks, setPicks] = useState(first);
  return {
    picks,
    // Compares without conversion: the number 11 and the string "11" are two different picks.
    has: (name: unknown) => picks.includes(name),
    // Works from the latest list and not the rendered one, so two calls before the next render
    // both count and cancel out.
    toggle: (name: unknown) =>
      setPicks(now => (now.includes(name) ? now.filter(pick => pick !== name) : [...now, name])),
  };
}

export function Picks({ picks }: { picks: unknown[] }) {
  return (
    <Text translate={false} caption md testID="picks" color={Color.grey75} style={styles.title}>
      {`Picked: ${picks.join(', ')}`}
    </Text>
  );
}

const { m, s } = METRICS.gutter;

const styles = sheet({
  title: { marginHorizontal: m, marginBottom: 6 },
  column: { gap: 10, paddingHorizontal: m },
  bare: { gap: 10 },
  scrolling: { paddingHorizontal: s, paddingVertical: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: s, paddingHorizontal: m },
});
