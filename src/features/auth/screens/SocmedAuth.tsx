import { useRef } from 'react';
import { View } from 'react-native';
import { Color, Loading, NavBar, sheet, Theme, useDebouncedPress, useLoad, WebViewKit } from '@/components';
import { AppGoBack } from '@/navigation/reference';
import { getUserAgent } from '@/features/settings/actions';
import { platformName, type WebViewHandle, type WebViewNavigation } from '@/libraries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { inSilence } from '@/store/visits';
import { FACEBOOK } from '@/utils/constants';
import { acceptCiamCallback, redirectUrlFor } from '../callback';

/** A web view reports one address several times. */
const SETTLE_MS = 500;
/** The page opens without it, too, but a provider may refuse a web view that names itself. */
const USER_AGENT_WAIT = 10_000;

export function SocmedAuth() {
  const dispatch = useAppDispatch();
  const attempt = useAppSelector(state => state.auth);
  const webView = useRef<WebViewHandle>(null);
  // Facebook's page takes the phone's own.
  const userAgents = useLoad(inSilence(getUserAgent({ timeout: USER_AGENT_WAIT })), {
    enabled: attempt.provider !== FACEBOOK,
    // The page would open anew under somebody who has fetched a code for it.
    renews: false,
  });

  const finish = useDebouncedPress((callback: string) => {
    dispatch(acceptCiamCallback(callback));
    AppGoBack();
  }, SETTLE_MS);

  function watchAddress({ url }: WebViewNavigation) {
    if (!redirectUrlFor(url, attempt)) return;
    webView.current?.stopLoading();
    finish(url);
  }

  return (
    <View style={styles.screen}>
      <NavBar white style={styles.bar} onPressLeft={AppGoBack} />
      <View style={styles.screen}>
        {userAgents.isRunning ? (
          <Loading style={styles.waiting} />
        ) : (
          <WebViewKit
            ref={webView}
            incognito
            source={{ uri: attempt.socmedUrl }}
            userAgent={userAgents.data?.[platformName] || undefined}
            onNavigationStateChange={watchAddress}
          />
        )}
      </View>
    </View>
  );
}

const styles = sheet({
  screen: { flex: 1, backgroundColor: Color.white },
  bar: { backgroundColor: Theme.primary() },
  waiting: { opacity: 1, backgroundColor: Color.white },
});
