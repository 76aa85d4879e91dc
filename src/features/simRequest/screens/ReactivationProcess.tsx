import { useEffect } from 'react';
import { useLinksFromResult } from '@/components';
import { StatusClock, StatusPage, StatusText, type StatusAction } from '@/features/activation/insight/StatusPage';
import { setUriLiveChat } from '@/features/chat/liveChatActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { convertSecondToDurationTime } from '@/utils/durations';
import { openOverProfile, startAtDashboard } from '../navigation';
import { useReactivationWait } from '../reactivation/useReactivationWait';

const goHome: StatusAction = { title: 'button.backToDashboard', isOutlined: true, onPress: startAtDashboard };

const tryAgain: StatusAction = {
  title: 'button.tryAgain',
  isOutlined: false,
  onPress: () => openOverProfile('STATUSREQUEST'),
};

export function ReactivationProcess() {
  const dispatch = useAppDispatch();
  const name = useAppSelector(state => state.profile.name);
  const { counter, hasSucceeded, canTryAgain } = useReactivationWait();
  useLinksFromResult(startAtDashboard);

  useEffect(() => void dispatch(setUriLiveChat({ code: '3', payload: { page: 'STATUSREQUEST' } })), [dispatch]);

  return hasSucceeded ? (
    <StatusPage
      testID="ReactivationDone"
      title="title.insight.successActivation"
      params={{ name }}
      picture="imgSimReactivateSuccess"
      actions={[{ title: 'button.backToDashboard', onPress: startAtDashboard }]}
    >
      <StatusText text="title.insight.successActivationDescription" />
    </StatusPage>
  ) : (
    <StatusPage
      testID="ReactivationPending"
      isCentred
      title="title.insight.pendingActivation"
      params={{ name }}
      picture="img-insight-activation-pending"
      actions={canTryAgain ? [goHome, tryAgain] : [goHome]}
    >
      <StatusClock time={convertSecondToDurationTime(counter)} />
    </StatusPage>
  );
}
