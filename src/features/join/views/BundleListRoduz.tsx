import { View } from 'react-native';
import { METRICS, sheet } from '@/components';
import { getPackagesByValidity, getValidityFilterOptions } from '@/features/catalogue/validityFilter';
import type { Language } from '@/languages/types';
import type { BundleItem } from '@/store/catalogueRecords';
import { VALIDITY_ALL } from '@/utils/constants/orders';
import { CardBundleRoduzPredefined } from './CardBundleRoduzPredefined';

export type BundleListProps = {
  predefinedBundle?: BundleItem[];
  validity?: string;
  activeLanguage?: Language;
  onSelect?: (item: BundleItem) => unknown;
};

export function BundleListRoduz({
  predefinedBundle,
  validity = VALIDITY_ALL,
  activeLanguage,
  onSelect,
}: BundleListProps) {
  const filter = getValidityFilterOptions().findIndex(({ type }) => type === validity);
  return (
    <View style={styles.list}>
      {getPackagesByValidity(predefinedBundle)[filter]?.map(item => (
        <CardBundleRoduzPredefined key={item.id} data={item} activeLanguage={activeLanguage} onPress={onSelect} />
      ))}
    </View>
  );
}

const styles = sheet({
  list: { gap: METRICS.gutter.xs },
});
