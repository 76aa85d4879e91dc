import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, sheet, useLoad, useScreenCalls } from '@/components';
import { CONST } from '@/config/CONST';
import { useCoins } from '@/features/loyalty/coins';
import { useHeldPage } from '@/features/payment/useHeldPage';
import { useSwitch } from '@/features/settings/switches';
import { useSwitchedPage } from '@/features/startSettings/useShelf';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps, TabParams } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { KstampMerchandise } from '@/store/slices/kstamp';
import { SOON_REDEEM } from '@/utils/constants';
import { safeOpenBrowser } from '@/utils/webPages';
import { getKstampConfiguration, getKstampMerchandise } from '../actions';
import { KstampContext } from '../context';
import { stampReport } from '../reports';
import { isStampBalanceKnown } from '../selectors';
import { showTradePopup, startMission } from '../steps';
import { KstampTab } from '../tabs';
import { trade } from '../trading';
import { useStampBalance } from '../useStampBalance';
import { PopUpInsufficient } from '../views/PopUpInsufficient';
import { PopUpKStamp } from '../views/PopUpKStamp';

declare module '@/navigation/routes' {
  interface RouteParams {
    KSTAMP: TabParams<'REDEEMKSTAMP' | 'DAILYMISSION'> & { isDeeplink?: boolean | string };
  }
}

export function KStamp({ navigation, route }: ScreenProps<'KSTAMP'>) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const isOn = useSwitch('KSTAMP_MISSION');
  const lostSwitches = useSwitchedPage(isOn);
  const isTradingOn = useSwitch('KSTAMP_REDEEM');
  const stamps = useAppSelector(state => state.kstamp.profile);
  const isBalanceKnown = useAppSelector(isStampBalanceKnown);

  const [confirmation, setConfirmation] = useState<{ item: KstampMerchandise; isAgreed: boolean }>();
  const [showsShortfall, setShowsShortfall] = useState(false);
  const [isTrading, setTrading] = useState(false);
  const { goBack } = useHeldPage(navigation, isTrading);
  const { commit } = useScreenCalls();
  const { send } = useScreenCalls();

  const loading = { enabled: isOn, reloadOnFocus: true };
  const { special, colabs } = useAppSelector(state => state.kstamp.merchandise);
  const items = [...special, ...colabs];
  const hasMissions = useAppSelector(({ kstamp }) => kstamp.mission.length > 0);
  const merchandise = useLoad(getKstampMerchandise(), { ...loading, hasContent: items.length > 0 });
  const missions = useLoad(getKstampConfiguration(), { ...loading, hasContent: hasMissions });
  const profile = useStampBalance(isOn);
  const balance = useCoins({ enabled: isOn });
  const loadAllKstampData = () => [merchandise, missions, profile].forEach(load => load.reload());

  const reportVisit = useEffectEvent(() => Analytic.onPressKstampScreenView(stampReport()));
  useEffect(() => void reportVisit(), []);

  const isDeeplink = route.params?.isDeeplink ?? false;
  const followLink = useEffectEvent(() => {
    loadAllKstampData();
    navigation.setParams({ isDeeplink: false });
  });
  useEffect(() => void (isDeeplink && followLink()), [isDeeplink]);

  const closeConfirmation = () => setConfirmation(undefined);
  // Its price is the one that the server takes, also when the list has been renewed under the open sheet.
  const isConfirmed = ({ merchandiseId }: KstampMerchandise) => merchandiseId === confirmation?.item.merchandiseId;
  const itemToTrade = items.find(isConfirmed) ?? confirmation?.item;

  function setModalConfirmation(item: KstampMerchandise) {
    if (isTradingOn) setConfirmation({ item, isAgreed: false });
    else void dispatch(showTradePopup(SOON_REDEEM));
  }

  function setTradeTransaction(item: KstampMerchandise) {
    closeConfirmation();
    if (!isTradingOn) return void dispatch(showTradePopup(SOON_REDEEM));
    setTrading(true);
    commit(
      dispatch =>
        dispatch(trade(item)).finally(() => {
          setTrading(false);
          loadAllKstampData();
          balance.reload();
        }),
      { onDone: result => dispatch(showTradePopup(result)) },
    );
  }

  function navigationToWebTerms() {
    closeConfirmation();
    void safeOpenBrowser(CONST.url.termCondition);
  }

  function changeShortfall(isShown: boolean) {
    if (isShown) Analytic.onPressKstampConfirmationPopUp(stampReport());
    else Analytic.onPressKstampConfirmationPopUpClose(stampReport());
    setShowsShortfall(isShown);
  }

  function navigationToVodazo() {
    Analytic.onPressKstampConfirmationPopUpBuyPackage(stampReport());
    setShowsShortfall(false);
    AppRouteNavigate('TOPUPPAGE', { screen: 'VODAZOPACKAGE' });
  }

  const values = {
    merchandise: { ...merchandise, ...lostSwitches },
    missions: { ...missions, ...lostSwitches },
    balance: { ...profile, ...lostSwitches },
    // The day's limit comes with the missions.
    dailyGoal: {
      isLoading: profile.isLoading || missions.isLoading,
      isLost: profile.isLost || missions.isLost,
      reload: loadAllKstampData,
      ...lostSwitches,
    },
    refreshing: merchandise.isRefreshing,
    onRefresh() {
      balance.reload();
      merchandise.refresh();
      profile.reload();
    },
    setModalConfirmation,
    setPopUpInsufficient: () => changeShortfall(true),
    navigateToKtainment: (category: string) => send(startMission(category)),
    goBack,
  };

  return (
    <View style={styles.page}>
      <KstampContext value={values}>
        <KstampTab />
      </KstampContext>
      <PopUpKStamp
        item={itemToTrade}
        lang={lang}
        kStampBalance={isBalanceKnown ? stamps.totalKstamp : undefined}
        kCoin={balance.coins}
        kCoinConfig={stamps.kCoin}
        valueTnC={confirmation?.isAgreed}
        setValueTnC={() => setConfirmation(open => open && { ...open, isAgreed: !open.isAgreed })}
        onPress={closeConfirmation}
        onTradePress={setTradeTransaction}
        navigationToWebTerms={navigationToWebTerms}
        setTerms={() => {
          closeConfirmation();
          setShowsShortfall(true);
        }}
      />
      <PopUpInsufficient
        isVisible={showsShortfall}
        kCoinBalance={balance.coins}
        lang={lang}
        onPress={() => changeShortfall(false)}
        navigationToVodazo={navigationToVodazo}
      />
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.white } });
