import { useRef, useState } from 'react';
import { View } from 'react-native';
import { METRICS, ScrollView, sheet, type ScrollViewHandle } from '@/components';
import { useAppSelector } from '@/store/hooks';
import type { FaqCategory } from '@/store/slices/faq';
import { FaqCategoryTab } from '../views/FaqCategoryTab';

const INSET = 24;

const titleOf = ({ category_title: title }: FaqCategory) =>
  typeof title === 'string' ? title.replace('&amp;', '&') : '';

export function CategoryStrip({ onChoose }: { onChoose: (category: FaqCategory, title: string) => unknown }) {
  const categories = useAppSelector(state => state.faq.category);
  const selected = useAppSelector(state => state.faq.selectedCategory?.category_alias);
  const strip = useRef<ScrollViewHandle>(null);
  const [lastWidth, setLastWidth] = useState(0);
  const scrollTo = (x = 0) => strip.current?.scrollTo({ x: x - INSET, animated: true });

  return (
    <ScrollView ref={strip} horizontal role="tablist" bounces={false} showsHorizontalScrollIndicator={false}>
      <View style={styles.start} />
      {categories.map(category => (
        <FaqCategoryTab
          key={category.category_id ?? category.category_alias}
          title={titleOf(category)}
          active={category.category_alias === selected}
          getLayout={({ x, width }) => {
            setLastWidth(width);
            if (category.category_alias === selected) scrollTo(x);
          }}
          onPress={({ x }) => {
            onChoose(category, titleOf(category));
            scrollTo(x);
          }}
        />
      ))}
      {/* Lets the last tab reach the start. */}
      <View style={{ width: Math.max(0, METRICS.screen.width - lastWidth - INSET) }} />
    </ScrollView>
  );
}

// Keeps the strip's height until the categories are there.
const styles = sheet({ start: { width: INSET, height: 44 } });
