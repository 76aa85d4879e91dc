import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { handleBackgroundMessages } from '@/features/notifications/pushMessages';
import { ignoreHiddenScrolls } from '@/libraries/hiddenScrolls';
import { keepLaunchScreen } from '@/libraries/launchScreen';
import { isDriven } from '@/libraries/standIn';
import { App } from './App';
import { connectLayers } from './connectLayers';
import { offerAppControls } from './journeyControls';

keepLaunchScreen();
ignoreHiddenScrolls();
connectLayers();
// These reach the session token, so a page that a person opened does not offer them.
if (isDriven()) offerAppControls();
handleBackgroundMessages();
registerRootComponent(App);
