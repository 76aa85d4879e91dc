export { FaqNavigation } from '@/features/help/views/FaqNavigation';
export { WebViewKit } from './controls/WebViewKit';
export { NavigationContainer } from './organisms/NavigationContainer';
