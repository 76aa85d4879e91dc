import { useEffect, useState } from 'react';
import { View } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  Image,
  METRICS,
  moderateScale,
  NavigationContainer,
  ScrollView,
  sheet,
  Text,
  Theme,
  useScreenCalls,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { Analytic } from '@/analytics/Analytic';
import { startUnbinding, unbindWithoutCode } from '../unbind/unbinding';
import { UnbindConditions } from '../views/UnbindConditions';

const accounts = [
  { name: 'apple', title: 'ubindAccount.unbindList.appleID', logo: 'img-logo-apple' },
  { name: 'facebook', title: 'ubindAccount.unbindList.facebook', logo: 'img-logo-facebook' },
] as const;

const google = { title: 'ubindAccount.unbindList.google', logo: 'img-logo-google' } as const;

export function UnbindList({ navigation }: ScreenProps) {
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const source = useAppSelector(state => state.profile.source);
  const email = useAppSelector(state => state.profile.email);
  const [showsConditions, setShowsConditions] = useState(false);
  const { ask, commit } = useScreenCalls();
  const account = accounts.find(({ name }) => source.toLowerCase().includes(name)) ?? google;

  useEffect(() => void Analytic.onLoadAccountSettingApple(), []);

  function navigateBack() {
    Analytic.onClickBackAccountSettingApple();
    navigation.goBack();
  }

  function openConditions() {
    Analytic.onClickDeleteAccountSettingApple();
    Analytic.onLoadTnCDeleteAccountPopup();
    setShowsConditions(true);
  }

  function closeConditions() {
    Analytic.onClickCloseTnCDeleteAccount();
    setShowsConditions(false);
  }

  function remove() {
    setShowsConditions(false);
    if (isActivated) ask(startUnbinding());
    else commit(unbindWithoutCode());
  }

  return (
    <NavigationContainer
      title="ubindAccount.unbindList.navbar"
      onPressLeft={navigateBack}
      containerStyle={styles.screen}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Text h2 role="heading" text="ubindAccount.unbindList.title" />
        <Text color={Color.grey75} text="ubindAccount.unbindList.desc" style={styles.description} />
        <View style={styles.card}>
          <Image source={account.logo} resizeMode="contain" style={styles.logo} />
          <View style={styles.account}>
            <Text md bold text={account.title} />
            <Text translate={false} caption md numberOfLines={1} color={Color.grey75}>
              {email || '-'}
            </Text>
          </View>
          <Button
            small
            transparent
            title="ubindAccount.unbindList.remove"
            onPress={openConditions}
            style={styles.remove}
            textStyle={styles.removeText}
          />
        </View>
      </ScrollView>
      <UnbindConditions visible={showsConditions} onClose={closeConditions} onConfirm={remove} />
    </NavigationContainer>
  );
}

const styles = sheet({
  screen: { backgroundColor: Color.grey15 },
  content: { paddingHorizontal: METRICS.gutter.m, paddingVertical: METRICS.gutter.xs },
  description: { marginTop: METRICS.gutter.xs, lineHeight: FONTS.size.XL },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    marginTop: METRICS.gutter.m,
    paddingHorizontal: moderateScale(12),
    paddingVertical: METRICS.gutter.s,
    borderRadius: moderateScale(16),
    backgroundColor: Theme.light,
  },
  logo: { width: moderateScale(32), height: moderateScale(32) },
  account: { flex: 1, gap: 2 },
  remove: { height: moderateScale(34), paddingHorizontal: moderateScale(12) },
  removeText: { fontSize: FONTS.size.XS },
});
