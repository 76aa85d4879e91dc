import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Button,
  Color,
  METRICS,
  NavigationContainer,
  Pressable,
  sheet,
  showPopup,
  Text,
  useInsets,
  useLoad,
  useScreenCalls,
  useTimer,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { EwalletState } from '@/store/slices/ewallet';
import { WalletTabs } from '../tabs';
import { CardLinkPayment } from '../views/CardLinkPayment';
import { makeMainPopup, makeMainWallet, unlinkedPopup, unlinkPopup, unlinkWallet } from '../wallets/detailSteps';
import { onSelectErrorEwallet } from '../wallets/linkedWallet';
import { readWalletBalance, walletValues } from '../wallets/listSteps';

const noWallet: EwalletState = {};

export function LinkPaymentDetail({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const { commit } = useScreenCalls();
  const opened = useAppSelector(state => state.ewallet.ewalletDetail ?? noWallet);
  // It may have been opened before its balance had come, or its link been ended since.
  const listed = useAppSelector(state => state.ewallet.ewalletList[opened.prefix?.toLowerCase() ?? '']);
  const wallet = { ...opened, ...listed };
  useLoad(readWalletBalance(opened.prefix, { isRenewal: true }), { isGiven: true });
  const hasBalance = !Number.isNaN(parseInt(String(wallet.balance), 10));
  const { bottom: clearance } = useInsets();
  const popupReport = useTimer(() => Analytic.onLoadRemovePaymentPopup({ payment: wallet.prefix }));

  const reportOpening = useEffectEvent(() => Analytic.onLoadOpenPaymentScreen(walletValues(wallet)));
  useEffect(() => void reportOpening(), []);

  const askToMakeMain = () => dispatch(showPopup(makeMainPopup(wallet, () => commit(makeMainWallet(wallet)))));

  // The list finishes what the login has begun.
  const linkAgain = () => dispatch(onSelectErrorEwallet({ ewallet: wallet, route: { name: 'LINKPAYMENT' } }));

  function leaveUnlinked() {
    dispatch(showPopup(unlinkedPopup(wallet)));
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate('LINKPAYMENT');
  }

  function askToUnlink() {
    Analytic.onPressRemovePayment(walletValues(wallet));
    popupReport.start(100);
    dispatch(showPopup(unlinkPopup(wallet, () => commit(unlinkWallet(wallet), { onDone: leaveUnlinked }))));
  }

  return (
    <NavigationContainer title="navbar.linkPayment" onPressLeft={navigation.goBack} containerStyle={styles.screen}>
      <View style={styles.card}>
        <CardLinkPayment
          image={wallet.icon}
          title={wallet.name}
          verified={wallet.verified}
          withBalance={wallet.verified}
          balance={wallet.balance}
          isLoading={wallet.isLoading}
          isNeedRelink={wallet.isNeedRelink}
          withRightIcon={wallet.verified && (wallet.isNeedRelink || !hasBalance)}
          onPress={wallet.isNeedRelink ? linkAgain : undefined}
          reloadBalance={() => dispatch(readWalletBalance(wallet.prefix))}
        />
      </View>
      <View style={styles.leaflets}>
        <WalletTabs ewalletDetail={wallet} />
      </View>
      <View style={[styles.footer, { paddingBottom: clearance }]}>
        <Button
          name="MakeMainWallet"
          title="linkPayment.button.defaultPayment"
          disabled={wallet.preferred}
          onPress={askToMakeMain}
        />
        <Pressable testID="UnlinkWallet" hitSlop={0} onPress={askToUnlink} style={styles.unlink}>
          <Text bold center text="linkPayment.button.unlinkPayment" style={styles.unlinkText} />
        </Pressable>
      </View>
    </NavigationContainer>
  );
}

const styles = sheet({
  // The white footer goes on under the home bar.
  screen: { paddingBottom: 0, backgroundColor: Color.grey15 },
  card: { paddingHorizontal: METRICS.gutter.m, paddingTop: METRICS.gutter.xs, paddingBottom: METRICS.gutter.m },
  leaflets: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: METRICS.gutter.s,
    borderTopRightRadius: METRICS.gutter.s,
    backgroundColor: Color.white,
  },
  footer: { paddingHorizontal: METRICS.gutter.m, paddingTop: METRICS.gutter.xs, backgroundColor: Color.white },
  unlink: { alignSelf: 'center', padding: METRICS.gutter.s },
  unlinkText: { textDecorationLine: 'underline' },
});
