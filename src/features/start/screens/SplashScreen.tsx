import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { insiderCommerce } from '@/analytics/marketing/commerce';
import { sheet, useTimeout } from '@/components';
import { CONST } from '@/config/CONST';
import { splashTime } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unasked } from '@/store/visits';
import { handleAsync } from '@/utils/values';
import { startUp } from '../startUp';
import { clearLegacyAccount } from '../storedState';
import { Intro } from '../views/Intro';

export function SplashScreen({ navigation, route }: ScreenProps) {
  const dispatch = useAppDispatch();
  const isMaintenance = useAppSelector(state => state.setting.isMaintenance);
  const [hasShown, setHasShown] = useState(false);

  useEffect(() => {
    void handleAsync(clearLegacyAccount());
    // As in `mountRoot`, without the tables of all events.
    void insiderCommerce.initAppLaunch();
  }, []);
  useTimeout(() => setHasShown(true), splashTime());

  useEffect(() => {
    if (!hasShown || isMaintenance) return;
    let isCurrent = true;
    // A screen that has left the stack stays mounted while it slides out.
    const hasGone = () => !isCurrent || !navigation.getState().routes.some(({ key }) => key === route.key);

    void dispatch(unasked(startUp(hasGone))).then(landing => {
      if (landing) navigation.reset({ index: landing.length - 1, routes: landing.map(name => ({ name })) });
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, hasShown, isMaintenance, navigation, route.key]);

  const isStoreBuild = CONST.activeConfig === 'prod' && CONST.isDisableLog;
  return (
    <View testID="screen-SplashScreen" style={styles.screen}>
      <Intro version={isStoreBuild ? CONST.appVersion : CONST.testSubject} />
    </View>
  );
}

const styles = sheet({ screen: { flex: 1 } });
