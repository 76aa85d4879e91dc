import { useEffect, useState } from 'react';
import { Button, StatusBarInk, Theme, useScreenCalls } from '@/components';
import { forgetUser } from '@/features/account/session';
import { StatusPage, StatusText } from '@/features/activation/insight/StatusPage';
import { AppRouteReset } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { INSIGHT, setInsightType } from '@/store/slices/insight';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';

const startOver: Thunk = async dispatch => {
  await handleAsync(dispatch(forgetUser()));
  AppRouteReset({ index: 0, routes: [{ name: 'ONBOARDING' }] });
};

export function REreveConfirmation() {
  const dispatch = useAppDispatch();
  const { commit } = useScreenCalls();
  // The page is still in view when the profile is emptied.
  const [name] = useState(useAppSelector(state => state.profile.name));
  useEffect(() => void dispatch(setInsightType(INSIGHT.UNSUBSCRIBE)), [dispatch]);

  return (
    <StatusPage
      isLarge
      testID="screen-REreveConfirmation"
      title="title.identityUnRegistration.successTitle"
      params={{ name }}
      picture="img-unreg-success"
      footer={<Button white title="button.okay" onPress={() => commit(startOver)} />}
    >
      <StatusBarInk color={Theme.light} />
      <StatusText text="title.identityUnRegistration.successCaption" />
    </StatusPage>
  );
}
