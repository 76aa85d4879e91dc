import { dynatrace } from '@/analytics/dynatrace';
import { underCover } from '@/api/underCover';
import { useLoad, useScreenCalls, useWayBack } from '@/components';
import { getUserConsentData } from '@/features/settings/actions';
import { useSwitch } from '@/features/settings/switches';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { IdentityFormPage } from '../identity/IdentityFormPage';
import { PopupConfirmation } from '../identity/PopupConfirmation';
import { ReloadActivation } from '../identity/ReloadActivation';
import { ReregisterProcess } from '../identity/ReregisterProcess';
import { useIdentityForm, type IdentityMode } from '../identity/useIdentityForm';
import { startHomeAnew } from '../insight/steps';
import { useActivationVisit } from '../useActivationVisit';

declare module '@/navigation/routes' {
  interface RouteParams {
    IDENTITYREGISTRATION: Partial<IdentityMode>;
  }
}

export function IdentityRegistration({ navigation, route: { params } }: ScreenProps<'IDENTITYREGISTRATION'>) {
  const name = useAppSelector(state => state.profile.name);
  const language = useLanguage();
  const needsConsent = useSwitch('USER_CONSENT');
  const isUpdateData = params?.isUpdateData ?? false;
  const { page, form, ...steps } = useIdentityForm({
    isUpdateData,
    isSetTemporaryIdentity: params?.isSetTemporaryIdentity ?? false,
    isInputManualSerialNumber: params?.isInputManualSerialNumber ?? false,
  });
  useActivationVisit('IDENTITYREGISTRATION', dynatrace.userLoadScreenIndentityRegistration);
  const { data: loadedTerms } = useLoad(getUserConsentData);
  const { ask } = useScreenCalls();
  const ownWays: Partial<Record<typeof page, () => unknown>> = { confirmation: steps.edit, waiting: doNothing };
  useWayBack(navigation, ownWays[page]);

  const openUserConsent = () =>
    ask(async dispatch => {
      const terms = loadedTerms ?? (await dispatch(underCover(getUserConsentData)));
      if (!terms) throw 'no_terms';
      AppRouteNavigate('HTMLVIEWPAGE', {
        content: terms.description[language],
        title: terms.title[language],
        translateTitle: false,
      });
    });

  if (page === 'waiting') return <ReregisterProcess name={name} />;
  if (page === 'reload') return <ReloadActivation onPress={startHomeAnew} />;
  if (page === 'confirmation') {
    return (
      <PopupConfirmation
        {...form.values}
        hasConsent={needsConsent}
        isUpdateData={isUpdateData}
        onPressTop={steps.submit}
        onPressBottom={steps.edit}
        onPressUserConsent={openUserConsent}
      />
    );
  }
  return (
    <IdentityFormPage
      form={form}
      isUpdateData={isUpdateData}
      needsConsent={needsConsent}
      onChangeText={steps.onChangeText}
      onToggleConsent={steps.toggleConsent}
      onPressUserConsent={openUserConsent}
      onScan={() => AppRouteNavigate('SCANKTPIDENTITYREGISTRATION', { onChangeText: steps.onChangeText })}
      onSubmit={steps.confirm}
      onBack={AppGoBack}
    />
  );
}
