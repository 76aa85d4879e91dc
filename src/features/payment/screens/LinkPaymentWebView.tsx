import { useRef, useState } from 'react';
import {
  Color,
  KeyboardSafeView,
  NavBar,
  sheet,
  showPopup,
  UNSETTLED,
  useBackKey,
  useScreenCalls,
  useTimer,
  WebViewKit,
} from '@/components';
import { isIos } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { setLoading } from '@/store/slices/modal';
import { isWebAddress } from '@/utils/addresses';
import { linkingParamsOf, type LinkingParams } from '../routeParams';
import { bindDana, bindingProgress, isOwnReturn, notVerifiedPopup, showBindingFailure } from '../wallets/binding';
import { isDana } from '../wallets/records';

declare module '@/navigation/routes' {
  interface RouteParams {
    LINKPAYMENTWEBVIEW: LinkingParams & { source: { uri: string }; prefix: string };
  }
}

const REDIRECTS_SETTLE = 1000;

export function LinkPaymentWebView({ navigation, route: { params } }: ScreenProps<'LINKPAYMENTWEBVIEW'>) {
  const dispatch = useAppDispatch();
  const { commit } = useScreenCalls();
  const [phase, setPhase] = useState<'page' | 'returned'>('page');
  const address = useRef('');
  const source = params?.source;

  const check = useTimer(() => {
    const progress = bindingProgress(address.current);
    if (progress.is === 'allowed') {
      commit(bindDana(progress.code, linkingParamsOf(params)), {
        onFail(failure) {
          navigation.goBack();
          if (failure !== UNSETTLED) void dispatch(showBindingFailure(failure));
        },
      });
    } else if (progress.is === 'refused') {
      dispatch(setLoading(false));
      navigation.goBack();
      dispatch(showPopup(notVerifiedPopup));
    }
  });

  // Leaving now would lose a code that is good only once, and leave the cover up.
  useBackKey(() => phase === 'returned');

  function follow({ url }: { url: string }) {
    if (!isDana(params?.prefix) || !isWebAddress(url) || isOwnReturn(address.current)) return;
    address.current = url;
    if (isOwnReturn(url)) {
      setPhase('returned');
      // For `check`, which binds the wallet or says that it was refused.
      dispatch(setLoading(true));
    }
    check.start(REDIRECTS_SETTLE);
  }

  return (
    <KeyboardSafeView testID="screen-LinkPaymentWebView" style={styles.page}>
      <NavBar onPressLeft={navigation.goBack} />
      {phase === 'page' && isWebAddress(source?.uri) && (
        <WebViewKit
          // An iPhone would keep the wallet's login for whoever signs in next. Android's goes with `clearCookies`.
          incognito={isIos}
          source={source}
          javaScriptEnabled
          onNavigationStateChange={follow}
        />
      )}
    </KeyboardSafeView>
  );
}

const styles = sheet({ page: { backgroundColor: Color.white } });
