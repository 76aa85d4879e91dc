import { registerRootComponent } from 'expo';
import { App } from './App';
import { connectLayers } from './connectLayers';
import { offerAppControls } from './controls';

connectLayers();
offerAppControls();
registerRootComponent(App);
