/*
 * Wires the subscriber's plan tab: it joins store values and loads with the actions of
 * `plan/steps` and hands both to `UsagePlanView`. Buying goes through a single `buy` function,
 * shared by the recommendation list and the detail, and its calls run through `send`. Opening the
 * physical voucher uses a second call channel of its own. The last transactions are built here as
 * an element, so the view needs to know nothing of their handlers.
 */
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { useFocus, useScreenCalls } from '@/components';
import { useRenewedDetail } from '@/features/catalogue/detail/useRenewedDetail';
import { orderInOneTap } from '@/features/checkout/oneTapOrder';
import { onPressButtonLastTransaction } from '@/features/history/buyAgain';
import type { BundleItem } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { RECOMMENDATION_PACKAGE } from '@/utils/constants/orders';
import { LastTransactions } from '../plan/LastTransactions';
import {
  chooseRecommendation,
  navigateToDetailUsagePlan,
  navigateToGifting,
  navigateToPhysicalVoucher,
  navigateToRenewalSubscription,
  navigateToTransactionList,
  onPressToggleLiveChat,
  onSelectTransaction,
  showRecommendation,
} from '../plan/steps';
import { UsagePlanView } from '../plan/UsagePlanView';
import { usePlanLoads } from '../plan/usePlanLoads';
import { usePlanValues } from '../plan/usePlanValues';

export function UsagePlan() {
  const dispatch = useAppDispatch();
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const loyaltyProfile = useAppSelector(state => state.loyalty.profile);
  const values = usePlanValues();
  // `lastPurchases` is taken out because it goes to `LastTransactions`; the other loads are spread
  // into the view.
  const { lastPurchases, ...loads } = usePlanLoads(values.page);
  const { send } = useScreenCalls();
  // The in-app browser answers only when it closes, and no order waits for that.
  const browser = useScreenCalls();

  useFocus(() => {
    insider.onFocusZavez();
    Analytic.onFocusZavez();
  });

  const buy = (item: BundleItem) => send(orderInOneTap({ kind: 'package', item }));
  // Passes `buy` along, so an order placed from the detail takes the same path as one placed from
  // the list.
  const showDetail = (item: BundleItem) => dispatch(showRecommendation(item, buy));
  // Gets the same `showDetail` as a press on a card, so both ways of showing a package stay alike.
  useRenewedDetail(RECOMMENDATION_PACKAGE, loads.recommendations.data, showDetail);

  // Must stay below every hook: an earlier return would change the number of hooks when
  // `isActivated` flips. The loads and the focus reports above therefore run even while nothing is
  // drawn.
  if (!isActivated) return null;

  const openHistory = () => dispatch(navigateToTransactionList());

  return (
    <UsagePlanView
      {...values}
      {...loads}
      loyaltyProfile={loyaltyProfile}
      navigateToDetailUsagePlan={navigateToDetailUsagePlan}
      navigateToTransactionList={openHistory}
      navigateToGifting={type => dispatch(navigateToGifting(type))}
      navigateToRenewalSubscription={navigateToRenewalSubscription}
      navigateToPhysicalVoucher={() => browser.ask(navigateToPhysicalVoucher())}
      onPressPackageRecommendation={(item, isDetail) =>
        isDetail ? showDetail(item) : dispatch(chooseRecommendation(item, buy))
      }
      onPressToggleLiveChat={onPressToggleLiveChat}
      lastTransactions={
        <LastTransactions
          page={values.page}
          load={lastPurchases}
          onPressSeeAll={openHistory}
          onPressCard={record => dispatch(onSelectTransaction(record))}
          onPressButton={record => send(onPressButtonLastTransaction(record, 'DASHBOARD'))}
        />
      }
    />
  );
}
