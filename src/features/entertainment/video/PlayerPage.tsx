import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { Color, NavBar, sheet, WebViewKit } from '@/components';
import { allowRotation, lockToPortrait } from '@/libraries';
import { AppGoBack } from '@/navigation/reference';
import { isWebAddress } from '@/utils/addresses';
import { isTablet } from '@/utils/device';
import { dayjs } from '@/utils/time';

const FILL_THE_PAGE = "document.body.style.height = '100%'; document.body.style.overflow = 'hidden'; true;";

type Props = { testID: string; address?: string; provider?: string; onError?: () => unknown };

/** Plays a page that turns with the phone. */
export function PlayerPage({ testID, address, provider = '', onError }: Props) {
  const report = useEffectEvent(() => {
    const load = { movie_provider: provider, timestamp: dayjs().format('DD/MM/YYYY HH:mm:ss') };
    insider.onLoadBioskopPage(load);
    Analytic.onLoadBioskopPage(load);
  });
  useEffect(() => report(), []);

  useEffect(() => {
    if (isTablet()) return;
    void allowRotation();
    return () => void lockToPortrait();
  }, []);

  return (
    <View testID={testID} style={styles.page}>
      <NavBar white buttonRightIcon="kv-close" onPressRight={AppGoBack} />
      <WebViewKit
        key={address}
        source={{ uri: isWebAddress(address) ? address : '' }}
        scalesPageToFit
        javaScriptEnabled
        domStorageEnabled
        allowsFullscreenVideo
        scrollEnabled={false}
        androidLayerType="software"
        injectedJavaScript={FILL_THE_PAGE}
        onError={onError && (() => void onError())}
      />
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.black } });
