import { View } from 'react-native';
import { Color, METRICS, Number as Amount, sheet, showPopup, Text } from '@/components';
import { wholeAmount } from '@/features/orders/amounts';
import { formatCurrency, maxBalancePopup, showCreditNeeded } from '@/features/payment/creditCode/giftRefusals';
import { isRefusal } from '@/features/payment/failures';
import { type PaymentPopup } from '@/features/payment/popups';
import { showRefusal } from '@/features/payment/refusals';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import { phoneText } from '@/utils/phoneNumbers';
import { giftCode, transferLimitPopup } from '../form/popups';
import { showIfUntold } from '../placing';
import type { Transfer } from './steps';

export const confirmTransferPopup = (
  { amount, fee }: Transfer,
  phone: string,
  onConfirm: () => void,
): PaymentPopup => ({
  type: 'confirmTransfer',
  variant: 2,
  title: 'gift.popup.confirmTitleCreditTransfer',
  desc: '',
  _renderer: () => (
    <View style={styles.facts}>
      <Text lg bold center translate={false} testID="TransferTo">
        {phoneText(phone)}
      </Text>
      <Text center color={Color.grey100} text="gift.popup.confirmTotalCost" style={styles.cost} />
      <Amount currency bold value={amount + fee} textProps={{ h3: true, center: true }} />
      <Text
        caption
        lg
        center
        color={Color.grey100}
        text="gift.popup.confirmAdminFee"
        params={{ admin_fee: formatCurrency(fee) }}
      />
      <Text caption lg center color={Color.grey75} text="gift.popup.confirmNote" style={styles.note} />
    </View>
  ),
  leftButtonTitle: 'gift.popup.next',
  onPressLeft: onConfirm,
  rightButtonTitle: 'gift.popup.checkAgain',
  onPressRight: doNothing,
});

/** What a failed transfer shows. A block of unknown length counts as one minute. */
export const showTransferRefusal =
  (failure: unknown, transfer: Transfer): Thunk =>
  async dispatch => {
    const code = giftCode(failure);
    if (!isRefusal(failure) || !code) return dispatch(showIfUntold(failure));
    const minutes = wholeAmount(failure.block_remaining) || 1;
    switch (code) {
      case '30600':
        return dispatch(
          showPopup({
            title: 'otp.popup.failedWithinMinutesTitle',
            desc: 'otp.popup.failedWithinMinutesDesc',
            descParams: { minutes },
            leftButtonTitle: 'otp.popup.failedWithinMinutesBtn',
          }),
        );
      case 'GFERR003':
        return dispatch(showCreditNeeded(transfer));
      case 'GFERR004':
        // The amounts stand right behind it.
        return dispatch(showPopup({ ...maxBalancePopup(), onPressLeft: doNothing }));
      case 'GFERR005':
        return dispatch(showPopup(transferLimitPopup));
      default:
        return dispatch(showRefusal({ ...failure, error_code: code, block_remaining: minutes }));
    }
  };

const styles = sheet({
  facts: { gap: METRICS.gutter.xxs },
  cost: { marginTop: METRICS.gutter.xs },
  note: { marginTop: METRICS.gutter.xs },
});
