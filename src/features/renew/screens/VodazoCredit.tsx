import { useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  height,
  Image,
  METRICS,
  moderateScale,
  ScrollView,
  sheet,
  Text,
  Theme,
  useFocus,
  useLoad,
  useNavBarSize,
} from '@/components';
import { getCredits } from '@/features/catalogue/creditActions';
import { withRetries } from '@/features/catalogue/retries';
import { CreditList } from '@/features/catalogue/views/CreditList';
import { useSwitch } from '@/features/settings/switches';
import type { CreditItem } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import { BasketRoom } from '../basket/BasketBar';
import { validateDeeplinkCredit } from '../basket/links';
import { settleGroup, toggleCredit } from '../basket/selection';
import { useShopLink, useShopScroll } from '../page/tabHooks';
import { SHOP_TABS_HEIGHT } from '../views/NavbarVodazo';
import { useShop } from '../VodazoContext';

const loadCredits = (): Thunk<true> => async dispatch => {
  await dispatch(getCredits({ path: 'vodazo' }));
  await dispatch(settleGroup('credit'));
  return true;
};

function Amounts() {
  const dispatch = useAppDispatch();
  const credits = useAppSelector(state => state.products.creditData);
  const selected = useAppSelector(state => state.order.cart.credit);
  const select = (credit: CreditItem) => dispatch(toggleCredit(credit));
  return <CreditList displayList dataList={Object.values(credits)} selectedValue={selected} selectHandler={select} />;
}

export function VodazoCredit() {
  const dispatch = useAppDispatch();
  const { link, isActive, isEdit } = useShop();
  const isOn = useSwitch('CATALOGUE_PULSA', 'vodazo');
  const [keepsList] = useState(() => isEdit && !isEmpty(store.getState().products.creditData));
  const { data: isLoaded = false } = useLoad(withRetries(loadCredits()), { enabled: isOn && isActive && !keepsList });
  const onScroll = useShopScroll();
  const barHeight = useNavBarSize().height + SHOP_TABS_HEIGHT;

  useShopLink(isLoaded, submitOrder => dispatch(validateDeeplinkCredit(link, submitOrder)));
  useFocus(() => Analytic.onDidMountCreditVODAZO());

  return (
    <View testID="screen-VodazoCredit" style={styles.page}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} scrollEventThrottle={16} onScroll={onScroll}>
        <View style={[styles.header, { height: Math.max(0.3 * height, barHeight + moderateScale(140)) }]}>
          <Image source="topUpMainBg" contentPosition="right" style={styles.picture} />
          <Text h3 color={Theme.light} text="text.wantTopUpCredit" style={styles.heading} />
        </View>
        <View style={styles.list}>
          <Amounts />
        </View>
        <BasketRoom />
      </ScrollView>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  header: { overflow: 'hidden', justifyContent: 'flex-end', paddingBottom: gutter.xl },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, bottom: -gutter.xxl },
  heading: { maxWidth: '50%', marginHorizontal: gutter.s },
  list: { padding: gutter.s, paddingBottom: 0 },
});
