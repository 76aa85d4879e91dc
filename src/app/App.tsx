import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { AppRoute } from '@/navigation/AppRoute';
import { store } from '@/store/store';

export function App() {
  return (
    <Provider store={store}>
      <GestureHandlerRootView testID="app">
        <AppRoute setCurrentPage={() => {}} />
      </GestureHandlerRootView>
    </Provider>
  );
}
