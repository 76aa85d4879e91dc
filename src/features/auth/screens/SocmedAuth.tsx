import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Color, Loading, NavBar, sheet, Theme, useDebouncedPress, WebViewKit } from '@/components';
import { AppGoBack } from '@/navigation/reference';
import { getUserAgent } from '@/features/settings/actions';
import { platformName, type WebViewHandle, type WebViewNavigation } from '@/libraries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FACEBOOK } from '@/utils/constants';
import { acceptCiamCallback, redirectUrlFor } from '../callback';

/** A web view reports one address several times. */
const SETTLE_MS = 500;

export function SocmedAuth() {
  const dispatch = useAppDispatch();
  const attempt = useAppSelector(state => state.auth);
  const webView = useRef<WebViewHandle>(null);
  const [userAgents, setUserAgents] = useState<Record<string, string | undefined>>();

  useEffect(() => {
    dispatch(getUserAgent()).then(setUserAgents, () => setUserAgents({}));
  }, [dispatch]);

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
        {userAgents ? (
          <WebViewKit
            ref={webView}
            incognito
            source={{ uri: attempt.socmedUrl }}
            userAgent={attempt.provider === FACEBOOK ? undefined : userAgents[platformName] || undefined}
            onNavigationStateChange={watchAddress}
          />
        ) : (
          <Loading style={styles.waiting} />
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
