import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  height,
  Loaded,
  METRICS,
  moderateScale,
  ScrollView,
  sheet,
  Text,
  Theme,
  useFocus,
  useNavBarSize,
  type LoadState,
} from '@/components';
import { getCredits } from '@/features/catalogue/creditActions';
import { useSwitch } from '@/features/settings/switches';
import type { CreditItem } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState, Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import { BasketRoom } from '../basket/BasketBar';
import { validateDeeplinkCredit } from '../basket/links';
import { settleGroup, toggleCredit } from '../basket/selection';
import { useTabShelf } from '../page/ownCatalogue';
import { useShopLink, useShopScroll } from '../page/tabHooks';
import { CreditList } from '../views/CreditList';
import { HungPicture } from '../views/HungPicture';
import { SHOP_TABS_HEIGHT } from '../views/NavbarVodazo';
import { useShop } from '../VodazoContext';

const loadCredits = (): Thunk<true> => async dispatch => {
  await dispatch(getCredits({ path: 'vodazo' }));
  await dispatch(settleGroup('credit'));
  return true;
};

function Amounts({ load }: { load: LoadState }) {
  const dispatch = useAppDispatch();
  const credits = useAppSelector(state => state.products.creditData);
  const selected = useAppSelector(state => state.order.cart.credit);
  const select = (credit: CreditItem) => dispatch(toggleCredit(credit));
  return (
    <Loaded load={load} placeholder={<CreditList displayList />} empty="catalogue.nothingOnSale">
      <CreditList displayList dataList={Object.values(credits)} selectedValue={selected} selectHandler={select} />
    </Loaded>
  );
}

const hasCredits = ({ products }: RootState) => !isEmpty(products.creditData);

export function VodazoCredit() {
  const dispatch = useAppDispatch();
  const { link, isActive, isEdit } = useShop();
  const isOn = useSwitch('CATALOGUE_PULSA', 'vodazo');
  const load = useTabShelf(loadCredits(), hasCredits, { isOn, isActive, isEdit });
  const onScroll = useShopScroll();
  const barHeight = useNavBarSize().height + SHOP_TABS_HEIGHT;

  useShopLink(load.data === true, submitOrder => dispatch(validateDeeplinkCredit(link, submitOrder)));
  useFocus(() => Analytic.onDidMountCreditVODAZO());

  return (
    <View testID="screen-VodazoCredit" style={styles.page}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} scrollEventThrottle={16} onScroll={onScroll}>
        <View style={[styles.header, { height: Math.max(0.3 * height, barHeight + moderateScale(140)) }]}>
          <HungPicture source="topUpMainBg" height={0.64} drop={0.075} />
          <Text h3 color={Theme.light} text="text.wantTopUpCredit" style={styles.heading} />
        </View>
        <View style={styles.list}>
          <Amounts load={load} />
        </View>
        <BasketRoom />
      </ScrollView>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  header: {
    overflow: 'hidden',
    justifyContent: 'flex-end',
    paddingBottom: gutter.xl,
    backgroundColor: Color.skyBlue100,
  },
  heading: { maxWidth: '50%', marginHorizontal: gutter.s },
  list: { padding: gutter.s, paddingBottom: 0 },
});
