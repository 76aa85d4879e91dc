import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { ScreenArea } from '@/components/controls/useInsets';
import { CoachmarkProvider } from '@/components/organisms/coachmark/CoachmarkProvider';
import { OverlayHost } from '@/components/organisms/OverlayHost';
import { useAppFonts } from '@/components/theme/useAppFonts';
import { isLanguage } from '@/languages/languageHelper';
import { startBack } from '@/libraries/back';
import { SystemBars } from '@/libraries/systemBars';
import { setLanguage } from '@/store/slices/profile';
import { store } from '@/store/store';
import { asked } from './address';
import { Frame } from './Frame';
import { GlobalOverlays } from './GlobalOverlays';

const Stack = createStackNavigator();

export function Gallery() {
  const fontsReady = useAppFonts();

  useEffect(() => {
    const language = asked('lang');
    if (isLanguage(language)) store.dispatch(setLanguage(language));
  }, []);

  useEffect(() => startBack(() => {}), []);

  if (!fontsReady) return null;
  return (
    <Provider store={store}>
      <GestureHandlerRootView testID="gallery">
        <SystemBars>
          <CoachmarkProvider>
            <OverlayHost>
              <ScreenArea style={{ flex: 1 }}>
                <NavigationContainer>
                  <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
                    <Stack.Screen name="Gallery" component={Frame} />
                  </Stack.Navigator>
                </NavigationContainer>
              </ScreenArea>
              <GlobalOverlays />
            </OverlayHost>
          </CoachmarkProvider>
        </SystemBars>
      </GestureHandlerRootView>
    </Provider>
  );
}
