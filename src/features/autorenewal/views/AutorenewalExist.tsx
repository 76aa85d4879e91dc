/*
 * Lays out the page of a user with subscriptions: the list fills the space and a button for a new
 * one stays below it. Presses are reported to analytics here and then handed to the caller, which
 * does the navigating.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Button, METRICS, sheet, useInsets } from '@/components';
import type { ActiveSubscription } from '@/store/slices/autorenewal';
import { reportOf } from '../records';
import { CardSubscription } from './CardSubscription';

type Props = {
  isLoading?: boolean;
  isRefreshing?: boolean;
  subscriptionItems: ActiveSubscription[];
  onRefresh: () => unknown;
  onPress: (item: ActiveSubscription) => unknown;
  navigateToAutorenewalPage: () => unknown;
};

/**
 * Whatever is not taken out by name goes on to CardSubscription unchanged, including the loading
 * flags and onRefresh. A property added to Props would travel there too.
 */
export function AutorenewalExist({ onPress, navigateToAutorenewalPage, ...list }: Props) {
  // Adds the device's bottom inset to the usual gutter, to keep the button clear of the system
  // area.
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  useEffect(() => Analytic.onAutoRenewalScreen(), []);

  return (
    <View style={styles.page}>
      <CardSubscription
        {...list}
        sectionTitle="autorenewal.yourQuotaSubscription"
        onPress={item => {
          Analytic.onAutoRenewalDetailClick(reportOf(item));
          onPress(item);
        }}
      />
      <View style={[styles.footer, { paddingBottom }]}>
        <Button
          name="CreateSubscription"
          title="autorenewal.createSubs"
          onPress={() => {
            Analytic.onAutoRenewalNew();
            navigateToAutorenewalPage();
          }}
        />
      </View>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1 },
  footer: { paddingTop: METRICS.gutter.s, paddingHorizontal: METRICS.gutter.s },
});
