/*
 * Lays out a card with an optional picture, a title, a text and an optional button. The caller
 * passes picture and button ready-made, so this code only places them: the picture scrolls along
 * with the words, and the button sits under the scroller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, METRICS, moderateScale, ScrollView, sheet, Text, Theme } from '@/components';

type Props = {
  picture?: ReactNode;
  title?: string | null;
  desc?: string | null;
  /**
   * Sets the title in lg. Left out, it is h3.
   */
  isTitleSmall?: boolean;
  /**
   * Without one, its wrapper and top margin go too.
   */
  button?: ReactNode;
};

/** The words come from a server in any length, so they scroll and the button stays in reach. */
export function StatusCard({ picture, title, desc, isTitleSmall, button }: Props) {
  return (
    <View style={styles.card}>
      <ScrollView bounces={false} persistentScrollbar style={styles.scroller} contentContainerStyle={styles.content}>
        {picture}
        <View style={styles.words}>
          <Text translate={false} role="heading" h3={!isTitleSmall} lg={isTitleSmall} bold center>
            {title}
          </Text>
          <Text translate={false} center color={Color.grey75} style={styles.desc}>
            {desc}
          </Text>
        </View>
      </ScrollView>
      {button && <View style={styles.button}>{button}</View>}
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

/**
 * The card may shrink when room is short, which is what makes the words scroll. The scroller's
 * flexGrow of 0 keeps a short text from stretching it.
 */
const styles = sheet({
  card: { flexShrink: 1, margin: s, paddingVertical: m, borderRadius: moderateScale(10), backgroundColor: Theme.light },
  scroller: { flexGrow: 0 },
  content: { alignItems: 'center', gap: s },
  words: { alignSelf: 'stretch', gap: xs, paddingHorizontal: m },
  desc: { lineHeight: moderateScale(21) },
  button: { marginTop: m, paddingHorizontal: m },
});
