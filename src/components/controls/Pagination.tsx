/*
 * Draws a row of page numbers between two arrows. It keeps no page of its own: pageWindow works
 * out the numbers from the props, and a press only reports the wanted page through onPageChange,
 * so the caller must pass the new page back.
 */
import { View } from 'react-native';
import { moderateScale, sheet } from '@/components/theme';
import { ArrowBtn, pageButtonSize } from './ArrowBtn';
import { NumberBtn } from './NumberBtn';
import { pageWindow, type Paging } from './pageWindow';

export function Pagination({ onPageChange, ...paging }: Paging & { onPageChange?: (page: number) => void }) {
  const { current, pages, hasEarlier, hasLater } = pageWindow(paging);
  // Has the size of an arrow button, so the numbers stay in place when an arrow goes away at
  // either end.
  const noArrow = <View style={styles.noArrow} />;

  return (
    <View role="navigation" style={styles.row}>
      {hasEarlier ? <ArrowBtn type="back" onPress={() => onPageChange?.(current - 1)} /> : noArrow}
      <View style={styles.numbers}>
        {hasEarlier && <NumberBtn value="..." />}
        {pages.map(page => (
          <NumberBtn key={page} value={page} active={page === current} onPress={() => onPageChange?.(page)} />
        ))}
        {hasLater && <NumberBtn value="..." />}
      </View>
      {hasLater ? <ArrowBtn type="next" onPress={() => onPageChange?.(current + 1)} /> : noArrow}
    </View>
  );
}

const spread = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' } as const;

const styles = sheet({
  row: { ...spread, marginHorizontal: moderateScale(24) },
  numbers: { ...spread, flexShrink: 1, marginHorizontal: moderateScale(16) },
  noArrow: { width: pageButtonSize, height: pageButtonSize },
});
