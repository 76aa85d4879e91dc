import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { ScreenReaderSpeech } from '@/components/controls/spokenName';
import { CoachmarkProvider } from '@/components/organisms/coachmark/CoachmarkProvider';
import { OverlayHost } from '@/components/organisms/OverlayHost';
import { sheet } from '@/components/theme';
import { SystemBars } from '@/libraries/systemBars';
import { store } from '@/store/store';
import { Application } from './Application';
import { Debugger } from '@/features/start/views/Debugger';

export function App() {
  return (
    <Provider store={store}>
      <GestureHandlerRootView testID="app" style={styles.ground}>
        <ScreenReaderSpeech>
          <SystemBars>
            <CoachmarkProvider>
              <OverlayHost>
                <Application />
                <Debugger />
              </OverlayHost>
            </CoachmarkProvider>
          </SystemBars>
        </ScreenReaderSpeech>
      </GestureHandlerRootView>
    </Provider>
  );
}

const styles = sheet({ ground: { flex: 1, backgroundColor: 'black' } });
