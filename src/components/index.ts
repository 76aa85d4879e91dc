export * from './all';
export * as Components from './all';
export * as AtomComponents from './atomIndex';
export * as MoleculeComponents from './moleculeIndex';
export * as ViewComponents from './viewIndex';
export { KeyboardSafeView } from './controls/KeyboardSafeView';
export { WebViewKit } from './controls/WebViewKit';
export { NavigationContainer } from './organisms/NavigationContainer';
export { YoutubePlayer } from './organisms/YoutubePlayer';
