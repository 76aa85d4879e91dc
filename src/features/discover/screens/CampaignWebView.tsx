import { useEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { KeyboardSafeView, NavBar, sheet, Theme, WebViewKit } from '@/components';
import { allowRotation, lockToPortrait } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { isWebAddress } from '@/utils/addresses';
import { isTablet } from '@/utils/device';

export function CampaignWebView({ navigation }: ScreenProps<'CAMPAIGNWEBVIEW'>) {
  const stored = useAppSelector(state => String(state.campaign.detail?.destination || '').trim());
  // Leaving a campaign that was opened above clears the record.
  const [destination] = useState(stored);
  const playsVideo = /streamora/i.test(destination);

  useEffect(() => {
    if (isTablet()) return;
    if (playsVideo) {
      void Analytic.PlayStreamora();
      void allowRotation();
    }
    return () => void lockToPortrait();
  }, [playsVideo]);

  return (
    <KeyboardSafeView testID="screen-CampaignWebView" style={styles.page}>
      <NavBar white style={styles.bar} buttonRightIcon="kv-close" onPressRight={() => navigation.goBack()} />
      <WebViewKit
        source={{ uri: isWebAddress(destination) ? destination : '' }}
        scalesPageToFit
        javaScriptEnabled
        allowsFullscreenVideo
        androidLayerType="software"
      />
    </KeyboardSafeView>
  );
}

const styles = sheet({
  page: { backgroundColor: Theme.grey('25') },
  bar: { backgroundColor: Theme.primary() },
});
