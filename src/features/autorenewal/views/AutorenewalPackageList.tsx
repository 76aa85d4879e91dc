/*
 * Lists the packages that can be renewed automatically. It has three states, decided by the number
 * of packages first and the loading flags second: placeholders, a notice that nothing is listed,
 * or the cards. All of them keep clear of the tab bar by its height, and loading, retrying and
 * selecting are left to the caller.
 */
import { View } from 'react-native';
import { Color, List, METRICS, ScrollView, sheet, useInsets } from '@/components';
import { CardBundle } from '@/features/catalogue/views/CardBundle';
import { CardBundleRoduzSkeleton } from '@/features/catalogue/views/CardBundleRoduzSkeleton';
import type { Language } from '@/languages/types';
import type { AutorenewalPackage } from '@/store/slices/autorenewal';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import { AUTORENEWAL_PACKAGE, PREDEFINED_PACKAGE } from '@/utils/constants/orders';
import { TABS_HEIGHT } from './NavbarAutorenewal';
import { NothingListed } from './NothingListed';

type Props = {
  packages: AutorenewalPackage[];
  isLoading?: boolean;
  /**
   * Drives only the pull indicator of the filled list and has no effect on the other two states.
   */
  isRefreshing?: boolean;
  /**
   * Matters only while there are no packages, where it is passed on to the notice.
   */
  isLost?: boolean;
  loyalty?: LoyaltyProfile | null;
  loyaltyTieringStatus?: boolean;
  activeLanguage?: Language;
  onRefresh: () => unknown;
  onRetry: () => unknown;
  onSelectPackage: (item: AutorenewalPackage) => unknown;
};

const PLACEHOLDERS = [0, 1, 2, 3, 4];

export function AutorenewalPackageList({ packages, onSelectPackage, ...props }: Props) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;

  // Placeholders need both an empty list and a running load. Packages already there stay visible
  // while they are loaded again.
  if (packages.length === 0 && props.isLoading) {
    return (
      <ScrollView testID="AutorenewalPackagesLoading" style={styles.page} contentContainerStyle={styles.content}>
        {PLACEHOLDERS.map(place => (
          <CardBundleRoduzSkeleton key={place} type={PREDEFINED_PACKAGE} />
        ))}
      </ScrollView>
    );
  }
  // Loading is ruled out by now, so an empty list is final: either the load failed, which isLost
  // tells the notice, or nothing is offered.
  if (packages.length === 0) {
    return <NothingListed isLost={props.isLost} top={TABS_HEIGHT} onRetry={props.onRetry} />;
  }

  // Card and detail presses both select the package. The pull indicator is moved down by the bar's
  // height, as it would otherwise start behind the bar.
  return (
    <List
      testID="AutorenewalPackages"
      data={packages}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <CardBundle
          isV2
          data={item}
          type={AUTORENEWAL_PACKAGE}
          loyalty={props.loyalty}
          loyaltyTieringStatus={props.loyaltyTieringStatus}
          activeLanguage={props.activeLanguage}
          onPress={() => onSelectPackage(item)}
          onPressDetail={() => onSelectPackage(item)}
        />
      )}
      ItemSeparatorComponent={() => <View style={styles.gap} />}
      refreshing={props.isRefreshing}
      onRefresh={props.onRefresh}
      progressViewOffset={TABS_HEIGHT}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom }]}
    />
  );
}

/**
 * The top padding belongs to the content and not to the page, so cards start below the tab bar yet
 * can scroll beneath it.
 */
const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  content: { paddingTop: TABS_HEIGHT, paddingHorizontal: METRICS.gutter.s },
  gap: { height: METRICS.gutter.xxxs },
});
