import { shallowEqual } from 'react-redux';
import { METRICS, moderateScale, ScrollView, sheet } from '@/components';
import { getValidityFilterOptions, getValidtionOptionsByPackageValidity } from '@/features/catalogue/validityFilter';
import { StickyFilter } from '@/features/catalogue/views/StickyFilter';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

const listFilterPackages = ({ products }: RootState) =>
  getValidtionOptionsByPackageValidity(
    getValidityFilterOptions(),
    Object.values(products.bundleData).filter(item => item.isPredefined),
  );

export function ValidityChips({ validity, onPress }: { validity: string; onPress: (validity: string) => void }) {
  const options = useAppSelector(listFilterPackages, shallowEqual);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      <StickyFilter listFilter={options} typeChip={validity} onPressFilter={onPress} />
    </ScrollView>
  );
}

const styles = sheet({
  row: { paddingHorizontal: METRICS.gutter.s, paddingVertical: moderateScale(10) },
});
