import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { insider } from '@/analytics/insider';
import { NavBar, sheet, Theme, useFocus, useForeground, useLoad, useScreenCalls } from '@/components';
import { LostCard } from '@/features/activation/insight/cards';
import { Insight } from '@/features/activation/insight/Insight';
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
  // `lookForNews` tells at a return whether it has to begin anew.
  const start = useLoad(startRoduzDashboard(options, wait.resume), { renews: false });
  usePendingLink('DASHBOARDIJOIN', wait.goHomeIfActive);
  const inbox = useScreenCalls();
  useFocus(() => isActivated && inbox.ask(lookIntoInbox, { onFail: doNothing }));

  useDueRefresh(start.reload);

  const finishStart = useEffectEvent(() => start.hasFailed && start.reload());
  useEffect(() => {
    if (!isMaintenance) finishStart();
  }, [isMaintenance]);

  /** Who has paid in a wallet, or activated the card elsewhere, comes back to a card that still asks for it. */
  const { ask } = useScreenCalls();
  function lookForNews() {
    if (start.hasFailed) return start.reload();
    if (!start.isLoading)
      ask(inSilence(wait.findNews()), { onDone: isNews => isNews && start.reload(), onFail: doNothing });
  }
  useFocus(lookForNews);
  useForeground(() => navigation.isFocused() && lookForNews());

  const isTypeKnown = !start.isLoading || type !== INSIGHT.DEFAULT;
  const isLight = type === INSIGHT.FAILED_ACTIVATION && !start.hasFailed;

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
      <NavBar
        white={!isLight}
        absolute
        dashboard
        title="navbar.myPlan"
        imgSource={picture ? { uri: picture } : 'profileCover'}
        onPressLeft={navigateToProfile}
        buttonRightIcon="kv-notification-off"
        isRightRedDot={hasUnread}
        onPressRight={navigateToNotification}
      />
    </View>
  );
}

const styles = sheet({ screen: { flex: 1, backgroundColor: Theme.primary() } });
