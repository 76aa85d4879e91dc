import { useState } from 'react';
import { UNSETTLED, useScreenCalls } from '@/components';
import { AppGoBack, AppRouteNavigate, AppRouteReset, navigationReference } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { ACC_LEGACY_PAID, ACC_LEGACY_REGISTERED } from '@/utils/constants';
import { startHomeAnew } from '../insight/steps';
import { withValue, type IdentityField, type IdentityForm } from './form';
import { useKeptNumbers } from './keptNumbers';
import { onRegistrationErrorHandler, onReregisterHandler, unexplainedRefusal, type Reaction } from './refusals';
import { registrationHandler, updateNikNokkHandler } from './submit';

export type IdentityMode = Record<'isUpdateData' | 'isSetTemporaryIdentity' | 'isInputManualSerialNumber', boolean>;

type Page = 'form' | 'confirmation' | 'waiting' | 'reload';

/** The page of checks may lie in between, and would invite a second registration. */
function returnToDashboard() {
  const isBelow = navigationReference.getRootState()?.routes.some(({ name }) => name === 'DASHBOARDIJOIN');
  if (isBelow) AppRouteNavigate('DASHBOARDIJOIN');
  else AppGoBack();
}

const showUpdateSuccess = () => AppRouteReset({ routes: [{ name: 'REREGISTERNIKNOKKSUCCESS' }] });

export function useIdentityForm({ isUpdateData, isSetTemporaryIdentity, isInputManualSerialNumber }: IdentityMode) {
  const dispatch = useAppDispatch();
  const heldNumbers = useAppSelector(state => state.insight.identity);
  const accountStatus = useAppSelector(state => state.profile.accountStatus);
  const { commit } = useScreenCalls();
  const [page, setPage] = useState<Page>('form');
  const [form, setForm] = useState<IdentityForm>({
    values: { nik: '', nokk: '', serialNumber: '', ...(isSetTemporaryIdentity && heldNumbers) },
    faults: {},
    hasConsent: false,
    hasSerialField: isInputManualSerialNumber,
  });
  useKeptNumbers(form.values, values =>
    setForm(current => {
      if (Object.values(current.values).some(Boolean)) return current;
      return { ...current, values, hasSerialField: current.hasSerialField || values.serialNumber !== '' };
    }),
  );

  function react({ popup, faults, needsReload }: Reaction) {
    setPage(needsReload ? 'reload' : 'form');
    if (faults) setForm(current => ({ ...current, faults: { ...current.faults, ...faults } }));
    if (popup) dispatch(popup);
  }

  const behindWaitingPage =
    (step: Thunk): Thunk =>
    dispatch => {
      setPage('waiting');
      return dispatch(step).finally(() => setPage('form'));
    };

  function submit() {
    const { nik, nokk, serialNumber } = form.values;
    if (nik === nokk) return react(unexplainedRefusal());
    if (isUpdateData) {
      // Beneath lies the notice that demands the update, which would go on demanding it.
      return commit(behindWaitingPage(updateNikNokkHandler({ nik, nokk })), {
        onDone: showUpdateSuccess,
        onFail: failure => failure === UNSETTLED || react(onReregisterHandler(failure)),
      });
    }

    const { hasSerialField } = form;
    const showSerialField = () => setForm(current => ({ ...current, hasSerialField: true }));
    // Whoever is sent back to correct the numbers has registered once, and has no order either.
    const isLegacy = accountStatus === ACC_LEGACY_REGISTERED || accountStatus === ACC_LEGACY_PAID;
    const typedSerial = hasSerialField ? serialNumber : undefined;
    commit(behindWaitingPage(registrationHandler({ nik, nokk, isLegacy, typedSerial })), {
      onDone: returnToDashboard,
      onFail: failure =>
        react(onRegistrationErrorHandler(failure, { hasSerialField, showSerialField, tryAgain: startHomeAnew })),
    });
  }

  return {
    page,
    form,
    submit,
    confirm: () => setPage('confirmation'),
    edit: () => setPage('form'),
    onChangeText: (value: string, field: IdentityField) => setForm(current => withValue(current, field, value)),
    toggleConsent: () => setForm(current => ({ ...current, hasConsent: !current.hasConsent })),
  };
}
