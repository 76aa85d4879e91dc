/*
 * Stacks one detailed quota item per plan, in the order given.
 */
import { View } from 'react-native';
import { moderateScale, sheet } from '@/components';
import { ItemRemainingQuota } from '@/features/quota/ItemRemainingQuota';
import type { Language } from '@/languages/types';
import type { QuotaItem } from '@/store/slices/planRemaining';

type Props = { list?: QuotaItem[]; lang?: Language; navigateToFaq?: (alias: string) => unknown };

/**
 * A missing list draws an empty container. The index serves as key, so rows are matched by
 * position: if the plans are reordered, state inside an item stays with its place, not with its
 * plan.
 */
export function ListDetailUsagePlan({ list, lang, navigateToFaq }: Props) {
  return (
    <View style={styles.list}>
      {list?.map((plan, index) => (
        <ItemRemainingQuota detail key={index} index={index} data={plan} lang={lang} navigateToFaq={navigateToFaq} />
      ))}
    </View>
  );
}

const styles = sheet({ list: { gap: moderateScale(12) } });
