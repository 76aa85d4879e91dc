/*
 * Lays out the items on offer in two sections: special ones in a strip that scrolls sideways,
 * collabs ones in a column below. Both are filled by the same helper, which draws cards without an
 * item while loading. A press on a card comes back with its item and whether it was a special one.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { METRICS, ScrollView, sheet, type ScrollViewHandle } from '@/components';
import type { Language } from '@/languages/types';
import { useMouseDrag } from '@/libraries';
import type { KstampMerchandise } from '@/store/slices/kstamp';
import { CardKStamp } from './CardKStamp';
import { HeaderTitle } from './HeaderTitle';

type Props = {
  lang: Language;
  specialItem?: KstampMerchandise[];
  collabsItem?: KstampMerchandise[];
  isLoading?: boolean;
  onPressTrade?: (item: KstampMerchandise, isLimited: boolean) => unknown;
};

export function TukarItem({ lang, specialItem = [], collabsItem = [], isLoading, onPressTrade }: Props) {
  const strip = useRef<ScrollViewHandle>(null);
  // Takes the strip's ref so that it can be moved by dragging with a mouse.
  useMouseDrag(strip);

  // isLoading wins over items already there, so a reload shows 3 and 5 empty cards again. The
  // press handler is bound to the item here, and its second argument is true for special alone.
  const cards = (type: 'special' | 'collabs', items: KstampMerchandise[], placeholders: number) =>
    isLoading
      ? Array.from({ length: placeholders }, (_, at) => <CardKStamp key={at} type={type} />)
      : items.map((item, at) => (
          <CardKStamp
            key={at}
            type={type}
            item={item}
            lang={lang}
            onPressButtonTrade={() => onPressTrade?.(item, type === 'special')}
          />
        ));

  return (
    <View style={styles.page}>
      <HeaderTitle titleParent="kStamp.headerCard.limited.parent" titleChild="kStamp.headerCard.limited.child" />
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {cards('special', specialItem, 3)}
      </ScrollView>
      <View style={styles.second}>
        <HeaderTitle titleParent="kStamp.headerCard.collabs.parent" titleChild="kStamp.headerCard.collabs.child" />
      </View>
      <View style={styles.cards}>{cards('collabs', collabsItem, 5)}</View>
    </View>
  );
}

const { xs, s, l } = METRICS.gutter;

const styles = sheet({
  page: { paddingBottom: l },
  cards: { gap: xs, paddingHorizontal: s },
  second: { marginTop: xs },
});
