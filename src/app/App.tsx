import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { AppRoute } from '@/navigation/AppRoute';

export function App() {
  return (
    <GestureHandlerRootView testID="app">
      <AppRoute setCurrentPage={() => {}} />
    </GestureHandlerRootView>
  );
}
