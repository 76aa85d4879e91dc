import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, sheet, useScreenCalls } from '@/components';
import { useSwitch } from '@/features/settings/switches';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { store } from '@/store/store';
import { toppingLink, validateToppingCategoryPromo } from '../basket/links';
import { toppingsHere } from '../basket/selection';
import { useWholeOffer } from '../page/wholeOffer';
import { useShopLink, useShopScroll } from '../page/tabHooks';
import { useToppingCatalogue } from '../toppings/loading';
import { ToppingOffers } from '../toppings/ToppingOffers';
import { ToppingSale } from '../toppings/ToppingSale';
import { ToppingSheets } from '../toppings/ToppingSheets';
import { useToppingSheets } from '../toppings/useToppingSheets';
import { VodazoToppingPage } from '../toppings/VodazoToppingPage';
import { useShop } from '../VodazoContext';

export function VodazoTopping() {
  const shop = useShop();
  const { link, isActive, isEdit, isInFront, footer } = shop;
  const { ask, callOff } = useScreenCalls();
  const language = useLanguage();
  const hasOffers = useSwitch('LBO_CAMPAIGN', 'vodazo');
  const catalogue = useToppingCatalogue(shop);
  const sheets = useToppingSheets(shop);
  const pressCategory = sheets.selectToppingGroupHandler;
  const onScroll = useShopScroll();
  const favourites = useAppSelector(state => state.products.toppingPreferences);
  const recommendations = useAppSelector(state => state.products.toppingRecommendation);

  const hasList = catalogue.toppings.data === true;
  const isMissing = useAppSelector(state => {
    const linked = toppingLink(link, toppingsHere(state));
    return linked !== undefined && !linked.item;
  });
  const isComplete = useWholeOffer(hasList && isMissing);
  useShopLink(hasList && isComplete, submitOrder => {
    // The link before it may still be waiting for the quota.
    callOff();
    ask(validateToppingCategoryPromo(link, { submitOrder, pressCategory }));
  });

  const report = useEffectEvent(() => {
    Analytic.onDidMountToppingVODAZO();
    if (hasOffers) Analytic.onLboLoadVodazoTopping(store.getState().lbo.currentLocation.city);
  });
  useEffect(() => report(), [isActive]);

  function navigateToListTopping(autoEdit: boolean) {
    Analytic.onNavigateToPersonalizeTopping();
    AppRouteNavigate('PERSONALIZETOPPING', { isEdit, autoEdit });
  }

  return (
    <View testID="screen-VodazoTopping" style={styles.page}>
      <VodazoToppingPage
        catalogue={catalogue}
        favourites={favourites}
        recommendations={recommendations}
        language={language}
        onScroll={onScroll}
        onPressGroup={pressCategory}
        navigateToListTopping={navigateToListTopping}
      >
        <ToppingSale />
        {hasOffers && <ToppingOffers />}
      </VodazoToppingPage>
      <ToppingSheets sheets={sheets} isInFront={isInFront} catalogue={catalogue} footer={footer} />
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
});
