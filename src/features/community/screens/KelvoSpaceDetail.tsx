import { useEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { KeyboardSafeView, NavBar, sheet, Theme, WebViewKit } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { splitSignOn } from '../forumAddress';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** Whoever passes a function reports the visit too. */
    KELVOSPACEDETAIL: { onForumClosed?: () => void };
  }
}

export function KelvoSpaceDetail({ navigation, route }: ScreenProps<'KELVOSPACEDETAIL'>) {
  const selectedUrl = useAppSelector(state => state.kelvospace.selectedUrl);
  const [{ uri, token }] = useState(() => splitSignOn(selectedUrl));

  const onForumClosed = route.params?.onForumClosed;

  useEffect(() => {
    if (onForumClosed) return onForumClosed;
    Analytic.onLoadWebViewKelvoSpace();
    return () => void Analytic.onCloseWebViewKelvoSpace();
  }, [onForumClosed]);

  return (
    <KeyboardSafeView testID="screen-KelvoSpaceDetail" style={styles.page}>
      <NavBar white title="kelvoSpace.text.navbarTitle" style={styles.bar} onPressRight={navigation.goBack} />
      <WebViewKit
        source={{ uri }}
        forumToken={token}
        scalesPageToFit
        javaScriptEnabled
        allowsFullscreenVideo
        domStorageEnabled
        androidLayerType="software"
      />
    </KeyboardSafeView>
  );
}

const styles = sheet({
  page: { backgroundColor: Theme.light },
  bar: { backgroundColor: Theme.primary() },
});
