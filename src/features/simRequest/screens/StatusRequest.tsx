import { useEffect, useState } from 'react';
import { View } from 'react-native';
import {
  Loaded,
  PageFooter,
  sheet,
  Text,
  useClosing,
  useErrand,
  useLoad,
  useNotRenewed,
  useNow,
  useReturnTime,
  useScreenCalls,
} from '@/components';
import { setUriLiveChat } from '@/features/chat/liveChatActions';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { requireSimRequestStatus } from '../actions';
import { barTitle, StatusRequestView } from '../status/StatusRequestView';
import { askMiora, isReviewOverdue, reportStatusView } from '../status/steps';
import { PageFrame } from '../views/MessagePage';

declare module '@/navigation/routes' {
  interface RouteParams {
    STATUSREQUEST: { isDeeplink?: boolean | string; deeplinkType?: string };
  }
}

export function StatusRequest({ navigation, route }: ScreenProps<'STATUSREQUEST'>) {
  const dispatch = useAppDispatch();
  const name = useAppSelector(state => state.profile.name);
  const phoneNumber = useAppSelector(state => state.profile.phone);
  const request = useAppSelector(state => state.simcard.statusRequestSIM);
  const [statusAtOpening] = useState(request.status);
  const now = useNow();
  // Loads at every return, and says so where that fails.
  const load = useLoad(requireSimRequestStatus(), { key: useReturnTime(), hasContent: request.status !== 0 });
  const old = useNotRenewed(load);
  useErrand(undefined, { isNew: true });
  const { send } = useScreenCalls();

  useEffect(() => reportStatusView(statusAtOpening), [statusAtOpening]);
  useClosing(() => {
    if (route.params?.deeplinkType !== 'livechat_reqsim_activeuser') return;
    void dispatch(setUriLiveChat({ code: '15', payload: { page: 'FAQ' } }));
  });

  function onPressGoBack() {
    const below = navigation.getState().routes.at(-2);
    if (below) void dispatch(setUriLiveChat({ code: '5', payload: { page: below.name } }));
    navigation.goBack();
  }

  // Every other page says something about a request, and nothing is known of one yet.
  if (request.status === 0) {
    return (
      <PageFrame testID="SimRequestUnknown" barTitle={barTitle} onBack={onPressGoBack}>
        <Loaded load={load} form="page" />
      </PageFrame>
    );
  }

  return (
    <View style={styles.screen}>
      <StatusRequestView
        request={request}
        params={{ name, phoneNumber }}
        isReach12H={isReviewOverdue(request, now)}
        onPressAskMiora={() => send(askMiora(), { onFail: load.reload })}
        onBack={onPressGoBack}
      />
      {old && (
        <PageFooter>
          <View style={styles.old}>
            <Text text="load.old" />
            <Loaded form="figure" load={old} />
          </View>
        </PageFooter>
      )}
    </View>
  );
}

const styles = sheet({
  screen: { flex: 1 },
  old: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
