import { View } from 'react-native';
import { sheet, StatusBarInk, Theme } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { Ocr } from '../views/Ocr';

declare module '@/navigation/routes' {
  interface RouteParams {
    SCANKTPIDENTITYREGISTRATION: { onChangeText?: (value: string, field: 'nik') => void };
  }
}

export function ScanKTPIdentityRegistration({ route, navigation }: ScreenProps<'SCANKTPIDENTITYREGISTRATION'>) {
  function leave() {
    if (navigation.isFocused()) navigation.goBack();
  }

  function handOver([, nik]: [picture: string, nik: string]) {
    // A link can put any text among the parameters.
    if (typeof route.params?.onChangeText === 'function') route.params.onChangeText(nik, 'nik');
    leave();
  }

  return (
    <View testID="screen-ScanKTPIdentityRegistration" style={styles.screen}>
      <StatusBarInk color={Theme.light} />
      <Ocr onPressOcr={handOver} onPressBack={leave} />
    </View>
  );
}

const styles = sheet({ screen: { flex: 1, backgroundColor: 'black' } });
