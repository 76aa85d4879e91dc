import { useEffect, useRef } from 'react';
import { View, type LayoutRectangle } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  ScrollView,
  sheet,
  Text,
  type ScrollViewHandle,
} from '@/components';
import { NO_SECTION, noPositions, type DetailPage, type SectionPositions } from '@/features/hosts/detailPage';
import type { Chip } from '@/features/hosts/sections';
import { SectionChip } from './SectionChip';

type Props = {
  state?: { routes: readonly unknown[] };
  selectedTabs?: DetailPage;
  activeIndexPosition?: SectionPositions;
  onPress?: () => unknown;
  onPressSection?: (index: number, chip: Chip) => unknown;
};

type RowProps = Pick<Props, 'onPressSection'> & { page: DetailPage; active: number };

function ChipRow({ page, active, onPressSection }: RowProps) {
  const row = useRef<ScrollViewHandle>(null);
  const rowWidth = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);

  useEffect(() => {
    if (active === NO_SECTION) row.current?.scrollTo({ x: 0, animated: true });
  }, [active]);

  function choose(index: number, chip: Chip) {
    onPressSection?.(index, chip);
    const place = places.current[index];
    if (place)
      row.current?.scrollTo({ x: Math.max(place.x + (place.width - rowWidth.current) / 2, 0), animated: true });
  }

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
      onLayout={event => (rowWidth.current = event.nativeEvent.layout.width)}
    >
      {page.section.map((chip, index) => {
        if (['', '-'].includes(chip.title.trim())) return null;
        return (
          <SectionChip
            key={index}
            name={`chip-${page.id}-${chip.id}-${index}`}
            title={chip.title}
            isActive={index === active}
            onPress={() => choose(index, chip)}
            onLayout={event => (places.current[index] = event.nativeEvent.layout)}
          />
        );
      })}
    </ScrollView>
  );
}

export function TabKtainment({
  state,
  selectedTabs: page,
  activeIndexPosition = noPositions,
  onPress,
  onPressSection,
}: Props) {
  if (!state || state.routes.length <= 1 || !page) return null;

  return (
    <View style={styles.strip}>
      <Pressable name="KtainmentMenu" onPress={() => onPress?.()} style={styles.menu}>
        <Image contentIcon source={page.icon} style={styles.icon} />
        <Text bold text={page.name} />
        <Icon name="kv-arrow-down" size={moderateScale(14)} />
      </Pressable>
      <View style={styles.divider} />
      <ChipRow key={page.id} page={page} active={activeIndexPosition[page.id]} onPressSection={onPressSection} />
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  strip: {
    flexDirection: 'row',
    height: moderateScale(54),
    borderBottomWidth: 1,
    borderColor: Color.grey25,
    backgroundColor: Color.white,
  },
  menu: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gutter.xxs,
    paddingLeft: gutter.s,
    paddingRight: moderateScale(12),
  },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  divider: { alignSelf: 'center', width: 1, height: moderateScale(28), backgroundColor: Color.grey25 },
  chips: { alignItems: 'center', gap: gutter.xs, paddingHorizontal: moderateScale(12) },
});
