import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { insider } from '@/analytics/insider';
import { NavBar, sheet, Theme, useFocus, useForeground, useLoad, useScreenCalls } from '@/components';
import { getProfile } from '@/features/account/actions';
import { LostCard } from '@/features/activation/insight/cards';
import { Insight } from '@/features/activation/insight/Insight';
import { isActivationOpen } from '@/features/activation/insight/rule';
import { startRoduzDashboard, type StartOptions } from '@/features/activation/insight/start';
import { useActivationWait } from '@/features/activation/insight/useActivationWait';
import { getNotificationInbox } from '@/features/notifications/inboxActions';
import { usePendingLink } from '@/features/notifications/links/usePendingLink';
import { useDueRefresh } from '@/features/settings/useDueRefresh';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { INSIGHT } from '@/store/slices/insight';
import type { Thunk } from '@/store/types';
import { inSilence, unasked } from '@/store/visits';
import { ACC_PENDING_PAYMENT } from '@/utils/constants';
import { navigateToNotification, navigateToProfile } from '../shortcuts';

declare module '@/navigation/routes' {
  interface RouteParams {
    DASHBOARDIJOIN: StartOptions & { requestUpdateStatus?: boolean };
  }
}

/** For the red dot on the bell. */
const lookIntoInbox: Thunk<unknown> = unasked(getNotificationInbox());

export function DashboardRoduz({ navigation, route: { params } }: ScreenProps<'DASHBOARDIJOIN'>) {
  const type = useAppSelector(state => state.insight.type);
  const picture = useAppSelector(state => state.profile.picture);
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const hasUnread = useAppSelector(state => state.notification.isUnreadNotification);
  const isMaintenance = useAppSelector(state => state.setting.isMaintenance);

  useEffect(() => void insider.onVisitHomePage(), []);
  const wait = useActivationWait();
  const options = {
    accountExpired: params?.accountExpired ?? false,
    isIgnoreGetOrderDetail: params?.isIgnoreGetOrderDetail ?? false,
  };
  const start = useLoad(startRoduzDashboard(options, wait.resume));
  usePendingLink('DASHBOARDIJOIN', wait.goHomeIfActive);
  const { ask } = useScreenCalls();
  useFocus(() => isActivated && ask(lookIntoInbox, { onFail: doNothing }));

  useDueRefresh(start.reload);

  const finishStart = useEffectEvent(() => start.hasFailed && start.reload());
  useEffect(() => {
    if (!isMaintenance) finishStart();
  }, [isMaintenance]);

  /**
   * Tries a lost start again. And whoever has paid at a counter or in the bank's app comes back to a card that still asks
   * for it.
   */
  function lookForNews() {
    if (start.hasFailed) return start.reload();
    if (type !== INSIGHT.PENDING_PAYMENT || start.isLoading) return;
    ask(inSilence(getProfile()), {
      onDone: ({ accountStatus }) => accountStatus === ACC_PENDING_PAYMENT || start.reload(),
      onFail: doNothing,
    });
  }
  useFocus(lookForNews);
  useForeground(() => navigation.isFocused() && lookForNews());

  const isTypeKnown = !start.isLoading || type !== INSIGHT.DEFAULT;
  const hasBar = !isActivationOpen(type) || wait.endedWith !== undefined;

  return (
    <View testID="screen-DashboardRoduz" aria-busy={start.isLoading} style={styles.screen}>
      {start.hasFailed ? (
        <LostCard onRetry={start.reload} />
      ) : (
        isTypeKnown && (
          <Insight
            waitEndsAt={wait.endsAt}
            waitEndedWith={wait.endedWith}
            canRegisterAgain={wait.canRegisterAgain}
            isLate={wait.isLate}
          />
        )
      )}
      {hasBar && (
        <NavBar
          white
          absolute
          dashboard
          title="navbar.myPlan"
          imgSource={picture ? { uri: picture } : 'profileCover'}
          onPressLeft={navigateToProfile}
          buttonRightIcon="kv-notification-off"
          isRightRedDot={hasUnread}
          onPressRight={navigateToNotification}
        />
      )}
    </View>
  );
}

const styles = sheet({ screen: { flex: 1, backgroundColor: Theme.primary() } });
