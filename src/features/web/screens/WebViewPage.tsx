import { useEffect } from 'react';
import { KeyboardSafeView, NavBar, sheet, Theme, WebViewKit } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { allowRotation, lockToPortrait } from '@/libraries';
import { isTablet } from '@/utils/device';
import { isWebAddress } from '@/utils/addresses';

declare module '@/navigation/routes' {
  interface RouteParams {
    WEBVIEWPAGE: { uri: string; isWhite?: boolean; isUnlockOrientation?: boolean };
  }
}

export function WebViewPage({ navigation, route: { params } }: ScreenProps<'WEBVIEWPAGE'>) {
  const uri = String(params?.uri ?? '').trim();
  const isWhite = params?.isWhite ?? false;
  const mayRotate = params?.isUnlockOrientation ?? false;

  useEffect(() => {
    if (isTablet()) return;
    if (mayRotate) allowRotation();
    return () => void lockToPortrait();
  }, [mayRotate]);

  return (
    <KeyboardSafeView testID="screen-WebViewPage" style={styles.page}>
      <NavBar white={!isWhite} style={isWhite ? styles.lightBar : styles.bar} onPressRight={navigation.goBack} />
      <WebViewKit
        // A second link may reach the page while it is open.
        key={uri}
        source={{ uri: isWebAddress(uri) ? uri : '' }}
        scalesPageToFit
        javaScriptEnabled
        allowsFullscreenVideo
      />
    </KeyboardSafeView>
  );
}

const styles = sheet({
  page: { backgroundColor: Theme.grey('25') },
  bar: { backgroundColor: Theme.primary() },
  lightBar: { backgroundColor: Theme.light },
});
