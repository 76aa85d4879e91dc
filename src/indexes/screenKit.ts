export { FaqNavigation } from '@/features/help/views/FaqNavigation';
export { WebViewKit } from '@/components/controls/WebViewKit';
export { NavigationContainer } from '@/components/organisms/NavigationContainer';
