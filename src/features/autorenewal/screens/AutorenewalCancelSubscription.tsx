import { useEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import {
  Button,
  Color,
  METRICS,
  NavigationContainer,
  ScrollView,
  sheet,
  showPopup,
  Text,
  useInsets,
  useScreenCalls,
  useUpToDate,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { ActiveSubscription } from '@/store/slices/autorenewal';
import { getAutorenewalSubscriptions } from '../actions';
import { nextBill, reportOf, runningOf } from '../records';
import { unsubscribe } from '../steps';
import { SubscriptionItems } from '../views/SubscriptionItems';
import { SubscriptionPaymentMethod } from '../views/SubscriptionPaymentMethod';

declare module '@/navigation/routes' {
  interface RouteParams {
    AUTORENEWALCANCELSUBSCRIPTION: {
      selectedItem: ActiveSubscription;
      handleUnsubscribe?: { onSuccess: () => unknown };
    };
  }
}

export function AutorenewalCancelSubscription({ route }: ScreenProps<'AUTORENEWALCANCELSUBSCRIPTION'>) {
  const { selectedItem, handleUnsubscribe } = (route.params ?? {}) as Partial<NonNullable<typeof route.params>>;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { send } = useScreenCalls();
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  const subscriptions = useAppSelector(state => state.autorenewal.subscriptions);
  const [before] = useState(subscriptions);
  const running = runningOf(subscriptions, before, selectedItem);
  const item = running ?? selectedItem;
  useUpToDate('subscriptions', getAutorenewalSubscriptions(), { hasContent: true });

  useEffect(() => Analytic.onAutoRenewalNew(), []);

  function askToStop(subscription: ActiveSubscription) {
    const report = reportOf(subscription);
    Analytic.onAutoRenewalCancel(report);
    Analytic.onAutoRenewalStop();
    dispatch(
      showPopup({
        type: 'panic-unsubscribe',
        title: 'autorenewal.unsubscribeConfirmationTitle',
        desc: 'autorenewal.unsubscribeConfirmationMessage',
        leftButtonTitle: 'autorenewal.unsubscribeConfirmationButtonPositive',
        rightButtonTitle: 'autorenewal.unsubscribeConfirmationButtonNegative',
        onPressRight: () => Analytic.onAutoRenewalStopCancel(),
        onPressLeft() {
          Analytic.onAutoRenewalStopConfirm(report);
          send(unsubscribe(subscription.bssOrderId, handleUnsubscribe?.onSuccess));
        },
      }),
    );
  }

  return (
    <NavigationContainer title="autorenewal.quotaSubscriptionList" containerStyle={styles.page}>
      {item && (
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom }]}
        >
          <SubscriptionItems title="autorenewal.subscriptionQuota" item={item} />
          <SubscriptionPaymentMethod
            title="autorenewal.paymentMethodTitle"
            paymentImage={item.paymentMethodImage}
            paymentTitle={item.paymentTitle}
            paymentDescription="autorenewal.paymentMethodDescription"
            paymentInfo="autorenewal.paymentMethodInfo"
          />
          {!running && <Text center text="autorenewal.subsDeactivated" style={styles.button} />}
          {/* A record may come without the date. */}
          {running && (running.expiryDate === undefined || nextBill(running, language)) && (
            <Button
              transparent
              name="Unsubscribe"
              title="autorenewal.unsubscribeButton"
              onPress={() => askToStop(running)}
              style={styles.button}
            />
          )}
        </ScrollView>
      )}
    </NavigationContainer>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { paddingBottom: 0, backgroundColor: Color.grey15 },
  content: { flexGrow: 1, gap: m, paddingHorizontal: s, paddingTop: xs },
  button: { marginTop: 'auto' },
});
