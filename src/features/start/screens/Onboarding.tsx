import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSwitch } from '@/features/settings/switches';
import { openLink } from '@/libraries';
import { isRouteOpen } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { getEndedSessionOwner } from '@/utils/storage';
import { handleAsync } from '@/utils/values';
import { usePendingLink } from '@/features/notifications/links/usePendingLink';
import { sheet, Theme, useForeground, useLoad, useScreenCalls, useUntilInFront } from '@/components';
import { resumeSession } from '../resumeSession';
import { hasStoredSession } from '../user';
import { OnboardingBackground } from '../views/OnboardingBackground';
import { OnboardingContent } from '../views/OnboardingContent';
import { OnboardingSlides } from '../views/OnboardingSlides';
import { OnboardingWebView, type LegalPage } from '../views/OnboardingWebView';
import { OnboardingWithoutSlides } from '../views/OnboardingWithoutSlides';
import { ToggleButtonLanguage } from '../views/ToggleButtonLanguage';
import { STAGE_HEIGHT } from '../welcome/measures';
import { linksOf } from '../welcome/records';
import {
  navigateToAuthMenu,
  navigateToGuest,
  navigateToSelectPackage,
  reportSlide,
  reportWelcome,
} from '../welcome/steps';
import { useSlides } from '../welcome/useSlides';

export function Onboarding({ navigation }: ScreenProps<'ONBOARDING'>) {
  const { ask } = useScreenCalls();
  const language = useLanguage();
  const applicationName = useAppSelector(state => state.setting.applicationName);
  const isShowGuestMode = useSwitch('GUEST_MODE');
  // The page stays set while the viewer fades out.
  const [viewer, setViewer] = useState<{ page: LegalPage; isOpen: boolean }>({ page: 'termsOfService', isOpen: false });

  useEffect(() => reportWelcome(), []);
  const untilInFront = useUntilInFront();
  usePendingLink('ONBOARDING', async () => {
    await resumeSession();
    // The home page of whoever has been asked to log in again will open it.
    if (isRouteOpen('AUTHMENU') && (await getEndedSessionOwner())) await untilInFront();
  });
  // The user of a stored session is here only because the profile did not come, and gets no slides for newcomers.
  const isAccountLost = useLoad(() => hasStoredSession()).data === true;
  // Not over another page: it would take a guest's choice or a login away.
  useForeground(() => navigation.isFocused() && resumeSession());

  const { slides, isLoading, reload, switchLanguage } = useSlides();
  const first = slides.at(0);
  const links = first?.links ?? linksOf();

  function retry() {
    if (!first) reload();
    void resumeSession();
  }

  return (
    <View testID="screen-Onboarding" style={styles.screen}>
      <View style={styles.stage}>
        <OnboardingBackground />
        {first && !isAccountLost ? (
          <OnboardingSlides slides={slides} language={language} onSlide={reportSlide} />
        ) : (
          <OnboardingWithoutSlides
            missing={isAccountLost ? 'account' : 'slides'}
            isLoading={isLoading && !isAccountLost}
            language={language}
            onRetry={retry}
          />
        )}
        <ToggleButtonLanguage isActive={language === 'en'} onPress={switchLanguage} />
      </View>
      <OnboardingContent
        labels={first?.button}
        language={language}
        applicationName={applicationName}
        isShowGuestMode={isShowGuestMode}
        onPressCreateBundle={() => ask(navigateToSelectPackage())}
        onPressExchangeCode={() => handleAsync(openLink(links.exchangeCodeUrl))}
        onPressLogin={navigateToAuthMenu}
        onPressGuest={navigateToGuest}
        onPressFooter={page => setViewer({ page, isOpen: true })}
      />
      <OnboardingWebView
        content={viewer.page}
        dataUrl={links}
        modalVisible={viewer.isOpen}
        language={language}
        onRequestCloseWebView={() => setViewer({ ...viewer, isOpen: false })}
      />
    </View>
  );
}

const styles = sheet({
  screen: { flex: 1, backgroundColor: Theme.light },
  // Where both do not fit, the picture gives way to the buttons.
  stage: { flexBasis: STAGE_HEIGHT, flexShrink: 1, overflow: 'hidden' },
});
