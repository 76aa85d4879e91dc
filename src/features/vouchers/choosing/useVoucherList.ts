import { useEffect, useEffectEvent, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useBackKey, usePaging, useErrand } from '@/components';
import { currentOrderId } from '@/features/payment/paidCheck';
import type { VoucherReturn } from '@/features/payment/routeParams';
import type { ScreenNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  clearSelectedVoucherPayment,
  clearVoucherPayment,
  clearVoucherPaymentSearch,
  setSelectedVoucherPayment,
  setSelectedVoucherPaymentDraft,
  setVoucherPaymentSearch,
  type PaymentVoucher,
} from '@/store/slices/voucher';
import { getVoucherPaymentList, getVoucherPaymentSearch, type VoucherListPage } from '../actions';
import { useCodeSearch } from '../useCodeSearch';
import { abandonChoice } from './applying';

const per_page = 10;

const isLast = (answer: VoucherListPage<PaymentVoucher>, page: number) =>
  !answer?.data?.length || page >= Number(answer.last_page ?? Infinity);

/** What both voucher lists do: load, page, search, choose and leave. */
export function useVoucherList(navigation: Pick<ScreenNavigation, 'goBack' | 'isFocused'>, param?: VoucherReturn) {
  const dispatch = useAppDispatch();
  useErrand();
  // Also known of a new order whose detail was lost.
  const order_id = useAppSelector(currentOrderId);
  const vouchers = useAppSelector(state => state.voucher.voucherPayment.data);
  const total = useAppSelector(state => state.voucher.voucherPayment.total);
  const { data: found, isLoading: isSearching } = useAppSelector(state => state.voucher.voucherPaymentSearch);
  const chosen = useAppSelector(state => state.voucher.selectedVoucherPaymentDraft);
  const [chosenBefore] = useState(chosen);
  // Stays on while a voucher's order is made anew, which leaves none for a moment.
  const [hasOrder, setHasOrder] = useState(Boolean(order_id));
  if (order_id && !hasOrder) setHasOrder(true);

  const headers = { order_id };
  const runOutMark = { isEmpty: param?.isEmpty, voucherCode: param?.voucherCode };
  const codeSearch = useCodeSearch(
    search => getVoucherPaymentSearch({ headers, params: { search }, ...runOutMark }),
    voucher_code => Analytic.voucherCodeNotFound({ voucher_code }),
  );
  const pages = usePaging(
    page =>
      getVoucherPaymentList(
        page === 1
          ? { headers, params: { per_page }, ...runOutMark }
          : { headers, params: { page, per_page }, isLoadMore: true },
      ),
    { enabled: hasOrder, isLast },
  );

  const open = useEffectEvent(() => {
    Analytic.onLoadPromoCode();
    const showsRunOut = param?.isEmpty && found && chosen;
    if (!showsRunOut) dispatch(clearVoucherPaymentSearch());
    else dispatch(setVoucherPaymentSearch({ isLoading: false, isError: false, data: { ...chosen, isEmpty: true } }));
  });
  useEffect(() => {
    open();
    return () => {
      dispatch(clearVoucherPayment());
      dispatch(clearSelectedVoucherPayment());
    };
  }, [dispatch]);

  const dropChoice = () => void dispatch(setSelectedVoucherPaymentDraft(null));

  function leave() {
    if (!navigation.isFocused()) return;
    dispatch(abandonChoice(chosenBefore));
    navigation.goBack();
  }
  useBackKey(leave);

  function forgetSearch() {
    codeSearch.forget();
    dispatch(clearVoucherPaymentSearch());
    dispatch(clearSelectedVoucherPayment());
  }

  return {
    view: {
      vouchers,
      total,
      found,
      isFound: Boolean(found && codeSearch.isSearched),
      code: codeSearch.code,
      verdict: codeSearch.verdict,
      isSearching,
      isLoading: !hasOrder || pages.isLoading || pages.isLoadingMore,
      isRefreshing: pages.isRefreshing,
      hasFailed: pages.hasFailed,
      hasEnded: pages.hasEnded,
      onChangeText: codeSearch.setCode,
      onSearch: codeSearch.search,
      onClear() {
        codeSearch.setCode('');
        forgetSearch();
      },
      onRefresh() {
        forgetSearch();
        pages.refresh();
      },
      onLoadMore: pages.pressMore,
      onRetry: vouchers.length === 0 || pages.hasEnded ? pages.reload : pages.pressMore,
      onLeave: leave,
    },
    choose(voucher: PaymentVoucher) {
      dispatch(setSelectedVoucherPayment(voucher));
      dispatch(setSelectedVoucherPaymentDraft(voucher));
    },
    dropChoice,
  };
}
