import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { CoachmarkProvider } from '@/components/organisms/coachmark/CoachmarkProvider';
import { OverlayHost } from '@/components/organisms/OverlayHost';
import { useAppFonts } from '@/components/theme/useAppFonts';
import { isLanguage } from '@/languages/languageHelper';
import { startBack } from '@/libraries/back';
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
        <SafeAreaProvider>
          <CoachmarkProvider>
            <OverlayHost>
              <NavigationContainer>
                <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
                  <Stack.Screen name="Gallery" component={Frame} />
                </Stack.Navigator>
              </NavigationContainer>
              <GlobalOverlays />
            </OverlayHost>
          </CoachmarkProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}
