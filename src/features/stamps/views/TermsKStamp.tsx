/*
 * Draws a pressable notice that a least number of coins is needed, as neutral information or as a
 * warning. type picks the icon, the texts and the colours of the box, and the sentence is joined
 * from two halves with the coin and the amount between them.
 */
import { View } from 'react-native';
import { Color, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import { useLanguage } from '@/store/hooks';
import { InlineCoin, Mark } from './parts';

/**
 * The halves are stored under the language codes, so a new language needs a pair in both forms. as
 * const keeps icons and text keys as literals, which Mark and Text can check.
 */
const forms = {
  terms: {
    icon: 'kv-info',
    title: 'kStamp.terms.conditionOne',
    more: 'kStamp.terms.seeMore',
    id: ['Kamu harus memiliki minimal ', 'Untuk mendapatkan item '],
    en: ['You must have at least ', 'To get item '],
  },
  insufficient: {
    icon: 'kv-warning',
    title: 'kStamp.PopUpKstamp.terms',
    more: 'kStamp.PopUpKstamp.termsInfo.seeMore',
    id: ['Kamu harus memiliki minimal ', ' untuk menukarkan item. '],
    en: ['You must have at least  ', ' to trade item. '],
  },
} as const;

export function TermsKStamp({ type, onPressTerms }: { type: keyof typeof forms; onPressTerms?: () => unknown }) {
  const form = forms[type];
  // In English the warning runs "You must have at least", coin, "100 kCoin", "to trade item." and
  // then the link.
  const [before, after] = form[useLanguage()];
  return (
    <Pressable testID={`KstampTerms-${type}`} onPress={() => onPressTerms?.()} style={[styles.box, styles[type]]}>
      <Mark name={form.icon} size={24} />
      <View style={styles.words}>
        <Text caption lg bold text={form.title} />
        <Text translate={false} caption md color={Color.grey75} style={styles.sentence}>
          {before}
          <InlineCoin />
          <Text translate={false} caption md bold color={Color.grey100}>
            {' 100 kCoin '}
          </Text>
          {after}
          <Text caption md bold color={Color.skyBlue125} text={form.more} />
        </Text>
      </View>
    </Pressable>
  );
}

const { xxxs, xs } = METRICS.gutter;

/**
 * terms and insufficient repeat the keys of forms, because the box finds its colours by
 * styles[type].
 */
const styles = sheet({
  box: { flexDirection: 'row', gap: xs, padding: moderateScale(12), borderWidth: 1, borderRadius: moderateScale(12) },
  terms: { borderColor: Color.grey25, backgroundColor: Color.grey15 },
  insufficient: { borderColor: Color.sunnyYellow100, backgroundColor: Color.sunnyYellow25 },
  words: { flex: 1, gap: xxxs },
  sentence: { lineHeight: moderateScale(18) },
});
