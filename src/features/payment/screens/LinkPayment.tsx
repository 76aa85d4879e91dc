import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  FONTS,
  METRICS,
  Loaded,
  NavigationContainer,
  ScrollView,
  sheet,
  Text,
  useErrand,
  useLoad,
  useScreenCalls,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setEwalletDetail, type EwalletState } from '@/store/slices/ewallet';
import { linkingParamsOf, type LinkingParams } from '../routeParams';
import { CardLinkPayment, LinkMark } from '../views/CardLinkPayment';
import { MethodPlaceholder } from '../views/methodParts';
import { isRelinked, onSelectErrorEwallet } from '../wallets/linkedWallet';
import { findLinkingPage, loadWallets, readWalletBalance, renewWallets, walletValues } from '../wallets/listSteps';

declare module '@/navigation/routes' {
  interface RouteParams {
    LINKPAYMENT: LinkingParams;
  }
}

export function LinkPayment({ navigation, route }: ScreenProps<'LINKPAYMENT'>) {
  const dispatch = useAppDispatch();
  const { ask } = useScreenCalls();
  useErrand();
  const known = useAppSelector(state => state.ewallet.ewalletList);
  const hasRelinked = useAppSelector(isRelinked);
  const [isListing, setListing] = useState(true);
  // Before the first answer the store holds entries without a name.
  const wallets = Object.values(known).filter(({ name }) => name);
  const load = useLoad(loadWallets(setListing), {
    hasContent: wallets.length > 0,
    // The list gives way meanwhile.
    renews: false,
  });
  useLoad(renewWallets(), { isGiven: true });

  useEffect(() => void Analytic.onLoadInstantPaymentScreen(), []);
  const finishRelink = useEffectEvent(load.reload);
  useEffect(() => {
    if (hasRelinked) finishRelink();
  }, [hasRelinked]);

  function open(wallet: EwalletState) {
    if (wallet.isNeedRelink) {
      void dispatch(onSelectErrorEwallet({ ewallet: wallet, route }));
    } else if (wallet.verified) {
      Analytic.onPressInstantPayment(walletValues(wallet));
      dispatch(setEwalletDetail(wallet));
      navigation.navigate('LINKPAYMENTDETAIL');
    } else if (wallet.url) {
      const linking = { ...linkingParamsOf(route.params), prefix: wallet.prefix ?? '' };
      ask(findLinkingPage(wallet), {
        onDone: uri => navigation.navigate('LINKPAYMENTWEBVIEW', { ...linking, source: { uri } }),
      });
    }
  }

  return (
    <NavigationContainer title="navbar.linkPayment" onPressLeft={navigation.goBack} containerStyle={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text h2 role="heading" text="linkPayment.page.title" />
        <Text color={Color.grey75} text="linkPayment.page.description" style={styles.description} />
        <View style={styles.legend}>
          {!isListing && wallets.some(({ verified }) => verified) && (
            <>
              <Text caption md color={Color.grey75} text="linkPayment.primaryPaymentLabel" />
              <LinkMark verified preferred />
            </>
          )}
        </View>
        {isListing
          ? [1, 2].map(key => <MethodPlaceholder key={key} />)
          : wallets.map(wallet => (
              <View key={wallet.prefix} testID={`Wallet-${wallet.prefix}`}>
                <CardLinkPayment
                  title={wallet.name}
                  image={wallet.icon}
                  verified={wallet.verified}
                  preferred={wallet.preferred}
                  withBalance={wallet.verified}
                  balance={wallet.verified ? wallet.balance : null}
                  isLoading={wallet.isLoading}
                  isNeedRelink={wallet.isNeedRelink}
                  onPress={() => open(wallet)}
                  reloadBalance={() => dispatch(readWalletBalance(wallet.prefix))}
                />
              </View>
            ))}
        {load.isLost && <Loaded load={load} />}
      </ScrollView>
    </NavigationContainer>
  );
}

const styles = sheet({
  screen: { backgroundColor: Color.grey15 },
  content: { gap: METRICS.gutter.xs, paddingHorizontal: METRICS.gutter.m, paddingVertical: METRICS.gutter.xs },
  description: { lineHeight: FONTS.size.XL },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: METRICS.gutter.xs,
    height: METRICS.gutter.m + METRICS.gutter.xs,
  },
});
