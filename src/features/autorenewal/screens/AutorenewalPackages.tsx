import { View } from 'react-native';
import { Color, NavigationContainer, sheet, useErrand } from '@/components';
import { useBuyersOnly } from '@/features/startSettings/lineStanding';
import type { ScreenProps } from '@/navigation/routes';
import { AutorenewalTabs } from '../tabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    AUTORENEWALPACKAGES: TabParams<'AUTOREENEWALSELECTDATA' | 'AUTORENEWALSELECTTOPPING'>;
  }
}

export function AutorenewalPackages({ navigation }: ScreenProps<'AUTORENEWALPACKAGES'>) {
  useErrand(undefined, { isNew: true });
  const mayBuy = useBuyersOnly();
  return (
    <View testID="screen-AutorenewalPackages" style={styles.page}>
      <NavigationContainer
        title="autorenewal.navbar.packageList"
        onPressLeft={() => navigation.canGoBack() && navigation.goBack()}
        navigationStyle={styles.bar}
      >
        {mayBuy && <AutorenewalTabs />}
      </NavigationContainer>
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.grey15 }, bar: { backgroundColor: Color.white } });
