import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { Color, FONTS, Icon, METRICS, moderateScale, Pressable, sheet } from '@/components';
import { OVERHANG, TILE } from '@/features/catalogue/views/CardToppingGroup';
import { CARD_RADIUS } from '@/features/catalogue/views/parts/Card';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';

export const GRID_COLUMNS = 4;

export const times = (count: number) => Array.from({ length: Math.max(0, count) }, (_, index) => index);

export function CategoryGrid({ testID, children }: { testID: string; children: ReactNode }) {
  return (
    <View testID={testID} style={styles.grid}>
      {Children.map(children, child => child && <View style={styles.cell}>{child}</View>)}
    </View>
  );
}

export function FreePlace({ onPress }: { onPress?: () => unknown }) {
  const label = transformText('listTopping.text.title', useLanguage());
  const plus = <Icon name="kv-plus" size={FONTS.size.XL} color={Color.grey75} />;
  return onPress ? (
    <Pressable testID="FreePlace" accessibilityLabel={label} onPress={() => onPress()} style={styles.free}>
      {plus}
    </Pressable>
  ) : (
    <View testID="FreePlace" style={styles.free}>
      {plus}
    </View>
  );
}

const styles = sheet({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: METRICS.gutter.xs, paddingHorizontal: moderateScale(10) },
  // As high as a card with its caption, so that nothing moves when a place is filled.
  cell: { width: `${100 / GRID_COLUMNS}%`, minHeight: TILE + moderateScale(30), alignItems: 'center' },
  free: {
    alignItems: 'center',
    justifyContent: 'center',
    width: TILE,
    height: TILE,
    marginTop: OVERHANG,
    borderRadius: CARD_RADIUS,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: Color.grey50,
  },
});
