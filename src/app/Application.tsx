import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { ScreenArea } from '@/components/controls/useInsets';
import { ToastConnection } from '@/components/organisms/ToastConnection';
import { sheet } from '@/components/theme';
import { useAppFonts } from '@/components/theme/useAppFonts';
import { CONST } from '@/config/CONST';
import { getUserConsentData } from '@/features/settings/actions';
import type { UserConsentData } from '@/features/settings/types';
import { hideLaunchScreen } from '@/libraries/launchScreen';
import { StatusBar } from '@/libraries/systemBars';
import { store } from '@/store/store';
import { inSilence } from '@/store/visits';
import { AppRoute } from './navigator/AppRoute';
import { DoubleTapGuard } from './navigator/DoubleTapGuard';
import { AppContext, appContextValue } from '@/features/start/AppContext';
import { Overlays } from './overlays/Overlays';
import { UserConsent } from './overlays/UserConsent';
import { mountRoot } from './mountRoot';
import { StatusWatch } from './StatusWatch';
import { useConnectionBar } from './useConnectionBar';
import { Intro } from '@/features/start/views/Intro';

export function Application() {
  const hasFonts = useAppFonts();
  const [isLaunchLinkRead, setLaunchLinkRead] = useState(false);
  const [currentPage, setCurrentPage] = useState('');
  const [terms, setTerms] = useState<UserConsentData>();
  const [connectionBar, onConnection] = useConnectionBar();
  const isReady = hasFonts && isLaunchLinkRead;

  async function loadUserConsent() {
    const loaded = await store.dispatch(inSilence(getUserConsentData));
    if (loaded) setTerms(loaded);
    return loaded;
  }

  const start = useEffectEvent(() =>
    mountRoot({ onReady: () => setLaunchLinkRead(true), onConnection, loadUserConsent }),
  );
  useEffect(() => start(), []);

  useEffect(() => {
    if (isReady) hideLaunchScreen();
  }, [isReady]);

  return (
    <ScreenArea style={styles.fill}>
      <StatusBar style="light" />
      <StatusWatch />
      {isReady ? (
        <View style={styles.fill}>
          <AppContext value={appContextValue}>
            <DoubleTapGuard>
              <AppRoute setCurrentPage={setCurrentPage} />
            </DoubleTapGuard>
          </AppContext>
          <Overlays currentPage={currentPage} />
          <UserConsent currentPage={currentPage} terms={terms} loadTerms={loadUserConsent} />
        </View>
      ) : (
        <Intro version={CONST.appVersion} />
      )}
      {isReady && connectionBar.isShow && <ToastConnection {...connectionBar} />}
    </ScreenArea>
  );
}

const styles = sheet({ fill: { flex: 1 } });
