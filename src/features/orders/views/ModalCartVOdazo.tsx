/*
 * Places `SummaryList` in the basket sheet under a total from `amountDue`, the same function that
 * gives the list's final amount. `isRequestGIft` and `onPressRemoveAddon` are passed on under the
 * list's own names, `isRequestGift` and `onPressRemoveTopping`; the remaining summary props go
 * through unchanged.
 */
import { amountDue } from '../amounts';
import { BasketSheet, BasketTotal } from './basketParts';
import { SummaryList, type SummaryListProps } from './SummaryList';

interface Props extends Omit<SummaryListProps, 'isRequestGift' | 'onPressRemoveTopping'> {
  visible?: boolean;
  isRequestGIft?: boolean;
  onPressClose?: () => unknown;
  onPressRemoveAddon?: SummaryListProps['onPressRemoveTopping'];
}

export function ModalCartVOdazo(props: Props) {
  const { visible = false, isRequestGIft, onPressClose, onPressRemoveAddon, ...summary } = props;
  return (
    <BasketSheet visible={visible} title="roduz.basket.navbar" onPressClose={onPressClose}>
      <BasketTotal label="roduz.basket.total" total={amountDue(summary.order, summary.orderDetail)} />
      <SummaryList {...summary} isRequestGift={isRequestGIft} onPressRemoveTopping={onPressRemoveAddon} />
    </BasketSheet>
  );
}
