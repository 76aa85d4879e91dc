/*
 * Renders the sections of a topping's detail page: name and price, description, and terms that
 * fold open. The topping is optional, and two kinds of absence are told apart: without a topping
 * each section shows skeleton bars, while a topping that lacks the text in the chosen language
 * makes the description or the terms disappear. The header has no such empty case.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  Color,
  FONTS,
  height,
  Html,
  Icon,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Skeleton,
  Text,
  width,
} from '@/components';
import type { Language } from '@/languages/types';
import type { ToppingItem } from '@/store/catalogueRecords';
import { formatToRupiah } from '@/utils/numbers';
import { toppingValidityText } from '../displayTexts';

type Props = { topping?: ToppingItem; lang: Language };

/**
 * Each share is a fraction of `width`: 0.4 of 390 gives a bar of 156. The position will do as a
 * key, since these bars are never reordered.
 */
function Bars({ shares }: { shares: number[] }) {
  return shares.map((share, place) => <Skeleton key={place} width={share * width} height={gutter.s} />);
}

/**
 * Takes the line breaks out of the source first, so `<p>a</p>` and `<p>b</p>` on two lines reach
 * `Html` as one line.
 */
function Markup({ html }: { html: string }) {
  return <Html selectable html={html.replace(/[\r\n]/g, '')} baseStyle={styles.prose} />;
}

const PARAGRAPH = [0.6, 0.4, 0.8, 0.2];

export function ToppingHeader({ topping, lang }: Props) {
  if (!topping) {
    return (
      <View style={styles.section}>
        <Bars shares={[0.4, 0.8]} />
        <View style={styles.rule} />
        <Bars shares={[0.2, 0.2]} />
      </View>
    );
  }
  // Only `quota` has a fallback; `title` and `unit` are indexed by language at once, so a topping
  // must have both. A title `Music`, quota 2 and unit `GB` read `Music 2GB | ` and then the price.
  const { title, quota = '', unit, price, validity } = topping;
  return (
    <View style={styles.section}>
      <Text caption lg color={Color.grey75} text="text.quotaName" />
      <Text
        translate={false}
        lg
        bold
        testID="ToppingName"
      >{`${title[lang]} ${quota}${unit[lang]} | ${formatToRupiah(price)}`}</Text>
      <View style={styles.rule} />
      <View style={styles.row}>
        <Text color={Color.grey75} text="text.activePeriode" />
        <Text translate={false} bold>
          {toppingValidityText({ validity }, lang)}
        </Text>
      </View>
      <View style={styles.row}>
        <Text color={Color.grey75} text="text.quotaType" />
        <Text bold text="text.forSubscription" />
      </View>
    </View>
  );
}

export function ToppingDescription({ topping, lang }: Props) {
  const html = topping?.toppingDetail?.description[lang];
  // Has to come before the markup below, which takes missing `html` to mean that the topping isn't
  // there yet.
  if (topping && !html) return null;
  return (
    <View style={[styles.section, styles.apart]}>
      {html ? (
        <>
          <Text md bold role="heading" text="text.desc" />
          <Markup html={html} />
        </>
      ) : (
        <Bars shares={PARAGRAPH} />
      )}
    </View>
  );
}

export function ToppingTerms({ topping, lang }: Props) {
  const [isOpen, setOpen] = useState(false);
  const html = topping?.toppingDetail?.tnc[lang];
  // This return must stay below `useState`, because hooks have to run in every render, including
  // those that draw nothing.
  if (topping && !html) return null;
  return (
    <View style={[styles.section, styles.apart, styles.terms]}>
      {html ? (
        <>
          <Pressable testID="ToppingTerms" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.row}>
            <Text md bold text="text.tnc" />
            <Icon name={isOpen ? 'kv-arrow-down' : 'kv-arrow-up'} size={FONTS.size.XXL} />
          </Pressable>
          {isOpen && <Markup html={html} />}
        </>
      ) : (
        <Bars shares={PARAGRAPH} />
      )}
    </View>
  );
}

/**
 * Declared after the components, which works because they read it only when rendered. Using
 * `styles` or `gutter` at module level above this point would throw.
 */
const { gutter } = METRICS;

/**
 * `terms` keeps its minimum height whether the text is folded, open or still loading; on a screen
 * 800 high that is 304.
 */
const styles = sheet({
  section: { gap: gutter.xs, padding: gutter.m },
  apart: { borderTopWidth: gutter.xs, borderTopColor: Color.grey15 },
  terms: { minHeight: 0.38 * height },
  rule: { height: 1, marginVertical: gutter.xs, backgroundColor: Color.grey25 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gutter.s },
  prose: { lineHeight: moderateScale(21), color: Color.grey100 },
});
