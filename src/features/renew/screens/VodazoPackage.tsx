import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, sheet } from '@/components';
import { useRenewedDetail } from '@/features/catalogue/detail/useRenewedDetail';
import { initEditPackage, ownLineOf, useOwnPackage } from '@/features/catalogue/ownPackage';
import { CreatePackage } from '@/features/catalogue/views/CreatePackage';
import { isSwitchOn, useSwitch } from '@/features/settings/switches';
import type { BundleItem } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { PREDEFINED_PACKAGE } from '@/utils/constants/orders';
import { packageLink } from '../basket/links';
import { isChosen, togglePackage } from '../basket/selection';
import { addOwnPackage, chooseOffer, choosePackage, showPackage, validateDeeplink } from '../packages/choosing';
import { isSaleSoldOut } from '../packages/entries';
import { usePackageCatalogue } from '../packages/loading';
import { useWholeOffer } from '../page/wholeOffer';
import { useShopLink, useShopScroll } from '../page/tabHooks';
import { BundleList } from '../views/BundleList';
import { useShop } from '../VodazoContext';

export function VodazoPackage() {
  const dispatch = useAppDispatch();
  const shop = useShop();
  const { isEdit, lboPackage, submitOrder, navigateToCart } = shop;
  const packages = useAppSelector(state => state.products.bundleData);
  const content = useAppSelector(state => state.setting.packageSetting);
  const isOn = useSwitch('CATALOGUE_PACKAGE', 'vodazo');
  const { lists, own: ownPackage } = usePackageCatalogue(shop.isActive);
  const own = useOwnPackage(useAppSelector(state => (isEdit && ownLineOf(state) ? state.products.stashBYOP : null)));
  const linked = packageLink(shop.link, packages);
  const hasLists = lists.data === true && (Boolean(linked?.item) || !ownPackage.isLoading);
  const isComplete = useWholeOffer(hasLists && linked !== undefined && !linked.item);
  const onScroll = useShopScroll();
  const sequel = { submitOrder, navigateToCart, openSliders: own.open };
  const showDetail = (item: BundleItem) => dispatch(showPackage(item, sequel));
  useRenewedDetail(PREDEFINED_PACKAGE, Object.values(packages), showDetail);

  const start = useEffectEvent(() => {
    const state = store.getState();
    if (isSwitchOn(state.setting.featureStatus, 'LBO_CAMPAIGN', 'vodazo')) {
      Analytic.onLboLoadVodazoPackage(state.lbo.currentLocation.city);
    }
    if (isOn && isEdit) void dispatch(initEditPackage());
    if (isSaleSoldOut(state)) Analytic.onLoadScreenSoldOutPackageVodazo();
  });
  useEffect(() => start(), []);

  useShopLink(hasLists && isComplete, async submitLinked => {
    if (lboPackage) await dispatch(chooseOffer(lboPackage, 'add', sequel));
    if (!isEdit) await dispatch(validateDeeplink(shop.link, sequel, submitLinked));
  });

  function pressOwnPackage(item: BundleItem) {
    if (isChosen(store.getState(), 'bundle', item.id)) void dispatch(togglePackage(item));
    else own.open();
  }

  function takeOwnPackage() {
    if (!own.isOpen || !own.priced) return;
    own.close();
    void dispatch(addOwnPackage(own.priced));
  }

  function cancelOwnPackage() {
    Analytic.onCancelConfigureBYOPVODAZO();
    own.close();
  }

  return (
    <View testID="screen-VodazoPackage" style={styles.page}>
      <BundleList
        packages={packages}
        content={content}
        lists={lists}
        own={ownPackage}
        isHideOtherSection={isEdit || shop.isFromNonTelco}
        filterValidity={shop.filterValidity}
        onSelect={item => dispatch(choosePackage(item, 'toggle', sequel))}
        onShowDetail={showDetail}
        modalUpdatePackage={pressOwnPackage}
        onSelectLbo={offer => dispatch(chooseOffer(offer, 'toggle', sequel))}
        onPressActivateLocation={shop.onPressLboActivate}
        onPressFilter={shop.onPressFilter}
        setPositionFilter={shop.setPositionFilter}
        navigateToGifting={shop.navigateToGifting}
        onScroll={onScroll}
      />
      {own.isOpen && <CreatePackage {...own.sheet} onSelect={takeOwnPackage} onCloseModal={cancelOwnPackage} />}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
});
