/*
 * Draws a section heading of two lines, a translated title above a smaller caption. The title is
 * translated here and not by Text, since a flame inside the translated string has to be taken out
 * and drawn as an icon behind the words.
 */
import { View } from 'react-native';
import { Color, METRICS, sheet, Text } from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { Mark } from './parts';

const FLAME = '🔥';

export function HeaderTitle({ titleParent, titleChild }: { titleParent: TextKey; titleChild: TextKey }) {
  // "Limited 🔥" becomes the words "Limited" and one icon. replace takes out the first flame alone.
  const title = transformText(titleParent, useLanguage());
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <Text md bold translate={false} role="heading" color={Color.grey100} style={styles.words}>
          {title.replace(FLAME, '').trimEnd()}
        </Text>
        {/* Drawn, since not every browser has a font for it. */}
        {title.includes(FLAME) && <Mark name="kv-fire" />}
      </View>
      <Text caption lg color={Color.grey75} text={titleChild} />
    </View>
  );
}

const { xxxs, s } = METRICS.gutter;

const styles = sheet({
  block: { gap: xxxs, padding: s, backgroundColor: Color.white },
  title: { flexDirection: 'row', alignItems: 'center', gap: xxxs },
  words: { flexShrink: 1 },
});
