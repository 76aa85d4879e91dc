import { View } from 'react-native';
import { NavBar, sheet, useScreenCalls } from '@/components';
import { signOut } from '@/features/auth/signOut';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { StatusPage } from '../insight/StatusPage';
import { resetToDashboard } from '../insight/steps';

declare module '@/navigation/routes' {
  interface RouteParams {
    PREPAIDREGISTRATION: { canGoBack?: boolean };
  }
}

const openForm = () => AppRouteNavigate('IDENTITYREGISTRATION', { isUpdateData: true });

export function PrepaidRegistration({ route }: ScreenProps<'PREPAIDREGISTRATION'>) {
  const name = useAppSelector(state => state.profile.name);
  const picture = useAppSelector(state => state.profile.picture);
  const { commit } = useScreenCalls();

  return (
    <View style={styles.screen}>
      <StatusPage
        isLarge
        testID="screen-PrepaidRegistration"
        picture="img-insight-update-niknokk"
        title="title.insight.updateNikNokk"
        params={{ name }}
        actions={[
          { title: 'button.insight.updateNikNokk', onPress: openForm },
          (route.params?.canGoBack ?? true)
            ? { title: 'button.backToDashboard', onPress: resetToDashboard }
            : { title: 'button.logout', onPress: () => commit(signOut()) },
        ]}
      />
      <NavBar
        white
        absolute
        dashboard
        title="navbar.updateNikNokk"
        imgSource={picture ? { uri: picture } : 'profileCover'}
        onPressLeft={() => AppRouteNavigate('PROFILE')}
      />
    </View>
  );
}

const styles = sheet({ screen: { flex: 1 } });
