import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { sheet } from '@/components/theme';
import { useAppFonts } from '@/components/theme/useAppFonts';
import { CONST } from '@/config/CONST';
import { isIos } from '@/libraries/platform';
import { AppRoute } from '@/navigation/AppRoute';
import type { StackRouteName } from '@/navigation/routes';
import { AppContext, appContextValue } from './AppContext';
import { Overlays } from './overlays/Overlays';
import { Intro } from './views/Intro';

// On iOS the screens draw under the status bar themselves.
const Container = isIos ? View : SafeAreaView;

export function Application() {
  const hasFonts = useAppFonts();
  const [currentPage, setCurrentPage] = useState<StackRouteName | ''>('');

  return (
    <Container style={styles.fill}>
      <StatusBar style="light" />
      {/* Overlays are placed against this view's edges, and so stay inside the safe area. */}
      <View style={styles.fill}>
        {hasFonts ? (
          <AppContext value={appContextValue}>
            <AppRoute setCurrentPage={setCurrentPage} />
          </AppContext>
        ) : (
          <Intro version={CONST.appVersion} />
        )}
        {hasFonts && <Overlays currentPage={currentPage} />}
      </View>
    </Container>
  );
}

const styles = sheet({ fill: { flex: 1 } });
