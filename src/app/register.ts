import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { handleBackgroundMessages } from '@/features/notifications/pushMessages';
import { keepLaunchScreen } from '@/libraries/launchScreen';
import { App } from './App';
import { connectLayers } from './connectLayers';
import { offerAppControls } from './controls';

keepLaunchScreen();
connectLayers();
offerAppControls();
handleBackgroundMessages();
registerRootComponent(App);
