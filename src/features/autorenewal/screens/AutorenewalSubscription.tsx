/*
 * Shows the user's automatic renewals, or an invitation to start one when there are none. The rows
 * come from the store, while the load started here supplies only its state and the ways to repeat
 * it. One of three views is drawn from both: the failure, the list or the invitation. The list
 * leads on to the cancellation page, which is handed a callback that reloads this screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { Color, NavigationContainer, useUpToDate } from '@/components';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { showToast } from '@/store/slices/toast';
import { getAutorenewalSubscriptions } from '../actions';
import { explainFailedRenewal, type RenewalNotice } from '../failedRenewal';
import { AutorenewalExist } from '../views/AutorenewalExist';
import { AutorenewalNonExist } from '../views/AutorenewalNonExist';
import { NothingListed } from '../views/NothingListed';

declare module '@/navigation/routes' {
  interface RouteParams {
    AUTORENEWALSUBSCRIPTIONS: RenewalNotice;
  }
}

const openCatalogue = () => AppRouteNavigate('AUTORENEWALPACKAGES');

export function AutorenewalSubscription({ navigation, route }: ScreenProps<'AUTORENEWALSUBSCRIPTIONS'>) {
  const dispatch = useAppDispatch();
  // The array is built outside the selector, because a selector that returned a new array each
  // time would look changed after every store update.
  const subscriptions = Object.values(useAppSelector(state => state.autorenewal.subscriptions));
  const configs = useAppSelector(state => state.setting.globalConfigs);
  const hasSubscriptions = subscriptions.length > 0;
  const load = useUpToDate('subscriptions', getAutorenewalSubscriptions(), {
    key: useLanguage(),
    hasContent: hasSubscriptions,
    asksAtOpening: true,
  });

  // Parameters may be absent when the screen is opened plainly, so an empty notice stands in for
  // them. The empty dependency list ties this to mounting, so later renders do not explain again.
  const explain = useEffectEvent(() => dispatch(explainFailedRenewal(route.params ?? {})));
  useEffect(() => explain(), []);

  // Travels to the cancellation page as a route parameter and is called from there, so it must not
  // count on this screen being the one in view.
  function onUnsubscribed() {
    load.reload();
    const title = 'autorenewal.subsDeactivated';
    dispatch(showToast({ iconLeft: 'kv-info', title, translate: true, multiline: true, duration: 3000 }));
  }

  function content() {
    // Must come first: a failed load with no rows would otherwise fall through to the invitation
    // and tell a subscriber that there is nothing.
    if (load.isLost) return <NothingListed isLost onRetry={load.reload} />;
    // An empty list that is still loading also goes to the list view, which draws placeholders.
    // The invitation therefore appears only once loading has ended with no rows.
    if (load.isLoading || hasSubscriptions) {
      return (
        <AutorenewalExist
          isLoading={load.isLoading}
          isRefreshing={load.isRefreshing}
          subscriptionItems={subscriptions}
          onRefresh={load.refresh}
          onPress={selectedItem =>
            AppRouteNavigate('AUTORENEWALCANCELSUBSCRIPTION', {
              selectedItem,
              handleUnsubscribe: { onSuccess: onUnsubscribed },
            })
          }
          navigateToAutorenewalPage={openCatalogue}
        />
      );
    }
    return (
      <AutorenewalNonExist
        bannerIntroTitle={configs.autorenewalBannerIntroTitle}
        bannerIntroDescription={configs.autorenewalBannerIntroDescription}
        bannerIntroImage={configs.autorenewalBannerIntroImage}
        featureList={configs.autorenewalUspList}
        navigateToAutorenewalPage={openCatalogue}
      />
    );
  }

  return (
    <NavigationContainer
      title={hasSubscriptions ? 'autorenewal.renewalSubscriptionExist' : 'autorenewal.renewalSubscription'}
      onPressLeft={() => navigation.canGoBack() && navigation.goBack()}
      containerStyle={{ backgroundColor: Color.grey15 }}
    >
      {content()}
    </NavigationContainer>
  );
}
