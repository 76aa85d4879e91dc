import { useEffect, useEffectEvent, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useBackKey, usePaging, useScreenCalls, useErrand } from '@/components';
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
import { verdictOf, type CodeVerdict } from '../codeSearch';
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
  const [code, setCode] = useState('');
  const [searched, setSearched] = useState<{ code: string; verdict?: CodeVerdict }>();
  // Once another code is typed, nothing has been said of it.
  const lastSearch = searched?.code === code ? searched : undefined;
  const searches = useScreenCalls();

  const headers = { order_id };
  const runOutMark = { isEmpty: param?.isEmpty, voucherCode: param?.voucherCode };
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
    searches.callOff();
    setSearched(undefined);
    dispatch(clearVoucherPaymentSearch());
    dispatch(clearSelectedVoucherPayment());
  }

  function search() {
    if (!code) return;
    setSearched({ code });
    searches.callOff();
    searches.ask(getVoucherPaymentSearch({ headers, params: { search: code }, ...runOutMark }), {
      onDone: () => Analytic.voucherCodeFound({ voucherCode: code }),
      onFail(failure) {
        const verdict = verdictOf(failure);
        if (verdict === 'wrong') Analytic.voucherCodeNotFound({ voucher_code: code });
        setSearched({ code, verdict });
      },
    });
  }

  return {
    view: {
      vouchers,
      total,
      found,
      isFound: Boolean(found && lastSearch),
      code,
      verdict: lastSearch?.verdict,
      isSearching,
      isLoading: !hasOrder || pages.isLoading || pages.isLoadingMore,
      isRefreshing: pages.isRefreshing,
      hasFailed: pages.hasFailed,
      hasEnded: pages.hasEnded,
      onChangeText: setCode,
      onSearch: search,
      onClear() {
        setCode('');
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
