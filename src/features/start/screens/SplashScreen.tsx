import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { insiderCommerce } from '@/analytics/marketing/commerce';
import { sheet, showPopup, useTimeout } from '@/components';
import { CONST } from '@/config/CONST';
import { offerSentCode } from '@/features/payment/creditCode/afterRestart';
import { showAtHome } from '@/features/settings/atHome';
import { splashTime } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { unasked } from '@/store/visits';
import { handleAsync } from '@/utils/values';
import { startUp } from '../startUp';
import { clearLegacyAccount } from '../storedState';
import { Intro } from '../views/Intro';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** The server has ended the session while the user was busy on some page. */
    SPLASHSCREEN: { isCutOff?: boolean };
  }
}

/** A payment that was under way may have been made all the same. */
const tellOfCutOff: Thunk = async dispatch =>
  dispatch(showPopup({ title: 'popup.title.cutOff', desc: 'popup.desc.cutOff' }));

export function SplashScreen({ navigation, route }: ScreenProps<'SPLASHSCREEN'>) {
  const dispatch = useAppDispatch();
  const isMaintenance = useAppSelector(state => state.setting.isMaintenance);
  const isCutOff = route.params?.isCutOff;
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
      if (!landing) return;
      navigation.reset({ index: landing.length - 1, routes: landing.map(name => ({ name })) });
      void handleAsync(dispatch(unasked(offerSentCode())));
      if (isCutOff) void dispatch(showAtHome('account', tellOfCutOff));
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, hasShown, isMaintenance, navigation, route.key, isCutOff]);

  const isStoreBuild = CONST.activeConfig === 'prod' && CONST.isDisableLog;
  return (
    <View testID="screen-SplashScreen" style={styles.screen}>
      <Intro version={isStoreBuild ? CONST.appVersion : CONST.testSubject} />
    </View>
  );
}

const styles = sheet({ screen: { flex: 1 } });
