import { View } from 'react-native';
import { underCover } from '@/api/underCover';
import { briefly, Color, METRICS, sheet, showFailure, showPopup, Text } from '@/components';
import { AppRouteNavigate, AppRouteReset, navigationReference } from '@/navigation/reference';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import { getConfigGiftMinBalance } from '@/features/settings/actions';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import { formatToRupiah } from '@/utils/numbers';
import { getStatusRequestGift } from '@/utils/orderStatus';
import { isCreditUsedUp } from '../balances';
import { isOrderExpired, isRefusal, refusalCode, refusalMessage } from '../failures';
import { mayBeReplaced } from '../paidCheck';
import { creditShortPopup, type PaymentPopup } from '../popups';

const CREDIT_SHORT = 'GFERR003';
const NOT_ELIGIBLE = ['max_count_gift', 'eligibility_failed_gift', 'invalid_a_party_number_gift'];

const home = { name: 'DASHBOARD' } as const;

export const formatCurrency = (amount?: number) => (amount ? formatToRupiah(amount) : '0');

function navigateToGiftCredit() {
  const isOpen = navigationReference.getRootState()?.routes.some(({ name }) => name === 'PACKAGEGIFT');
  if (isOpen) AppRouteNavigate('PACKAGEGIFT', { screen: 'LISTCREDITSGIFT' });
}

export const maxBalancePopup = (isBTTP?: boolean): PaymentPopup => ({
  type: 'transferWrong',
  variant: 2,
  title: 'gift.popup.titleMaxBalance',
  desc: 'gift.popup.descMaxBalance',
  leftButtonTitle: isBTTP ? 'gift.popup.sendToAnother' : 'gift.popup.chooseAnother',
  onPressLeft: isBTTP ? () => AppRouteReset({ routes: [home, { name: 'FORMGIFT' }] }) : navigateToGiftCredit,
});

/** What has to remain after a transfer, or 0 when it cannot be had. Asks for it where it was lost. */
export const getLeastCredit = (): Thunk<number> => async (dispatch, getState) => {
  const known = () => Number(getState().setting.giftEndMinBalance);
  if (!known()) await dispatch(underCover(briefly(getConfigGiftMinBalance())));
  return known();
};

const amountNeeded = (amount: number, fee: number, rest: number): Partial<PaymentPopup> => ({
  desc: '',
  _renderer: () => (
    <View style={styles.needed}>
      <Text center text="gift.popup.desc1ErrorBalanceNotEnough" />
      <Text h3 center translate={false}>
        {formatCurrency(amount + fee + rest)}
      </Text>
      <Text
        caption
        lg
        center
        color={Color.grey100}
        text="gift.popup.desc2ErrorBalanceNotEnough"
        params={{ admin_fee: formatCurrency(fee), min_balance: formatCurrency(rest) }}
      />
    </View>
  ),
});

export const showCreditNeeded =
  ({ amount, fee }: { amount: number; fee: number }): Thunk =>
  async dispatch => {
    const rest = await dispatch(getLeastCredit());
    dispatch(
      showPopup({
        type: 'reject',
        variant: 2,
        title: 'gift.popup.titleErrorBalanceNotEnough',
        desc: 'gift.popup.descRejectCreditNotEnough',
        ...(rest && amountNeeded(amount, fee, rest)),
        leftButtonTitle: 'gift.popup.topup2',
        onPressLeft: () => AppRouteReset({ routes: [home, { name: 'TOPUPPAGE', params: { screen: 'VODAZOCREDIT' } }] }),
        rightButtonTitle: 'gift.popup.later',
        onPressRight: doNothing,
      }),
    );
  };

export const notEligiblePopup: PaymentPopup = {
  title: 'popup.title.eligibilityGift',
  desc: 'popup.desc.eligibilityGift',
  leftButtonTitle: 'popup.button.backToHome',
  onPressLeft: () => AppRouteReset({ routes: [home] }),
};

/** Gifts and credit transfers are paid with a code too. */
export const showCodePaymentRefusal =
  (failure: unknown, goBack: () => unknown, isBTTP?: boolean): Thunk =>
  async (dispatch, getState) => {
    const code = refusalCode(failure);
    const { detail } = getState().order;
    const { denomination, admin_fee } = detail?.gift ?? {};
    // Who asked for it has chosen it, so a catalogue that is open beneath is for another gift.
    const stay = getStatusRequestGift(detail) && { onPressLeft: doNothing };
    if (code === 'GFERR004') dispatch(showPopup({ ...maxBalancePopup(isBTTP), ...stay }));
    else if (code === CREDIT_SHORT && denomination)
      await dispatch(showCreditNeeded({ amount: denomination, fee: Number(admin_fee) }));
    else if (NOT_ELIGIBLE.includes(refusalMessage(failure))) dispatch(showPopup(notEligiblePopup));
    else if (isOrderExpired(failure)) await dispatch(expiredOrderHandler());
    else if (isRefusal(failure) && ((await dispatch(isCreditUsedUp)) || code === CREDIT_SHORT))
      // The code is used up too.
      dispatch(showPopup({ ...creditShortPopup, onPressLeft: goBack }));
    else {
      dispatch(showFailure('paying with a code', failure));
      // The code was for an order that another device has replaced.
      if (mayBeReplaced(getState())) goBack();
    }
  };

const styles = sheet({ needed: { gap: METRICS.gutter.xxs } });
