/*
 * Shows the shared payment page for a requested SIM: the draft decides how the order is placed,
 * and an order that arrives is used to rebuild the draft.
 */
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { mappingMsisdnToDraft } from '@/features/orders/rebuiltDraft';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { setOrder, type OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { usePaymentPage } from '../methods/usePaymentPage';
import { PaymentView } from '../methods/views/PaymentView';
import { validateAnalytic } from '../reports';

const takeUpRequest =
  (detail: OrderDetail): Thunk =>
  async (dispatch, getState) => {
    // Not awaited, and its failure is swallowed, so a failed report can't delay or stop the
    // rebuilding of the draft.
    dispatch(validateAnalytic(detail)).catch(doNothing);
    dispatch(setOrder(mappingMsisdnToDraft(getState())));
  };

export function PaymentReqSim({ navigation, route }: ScreenProps<'PAYMENTREQSIM'>) {
  const logisticData = useAppSelector(state => state.logistic.data);
  // Pickup wins if the draft has both. With neither the kind is falsy, and the page gets no
  // create.
  const kind = useAppSelector(({ order: { draft } }) => (draft.pickup ? 'simPickup' : draft.delivery && 'simDelivery'));
  const { view } = usePaymentPage({
    navigation,
    route,
    create: kind ? placeOrder(kind) : undefined,
    onOrder: takeUpRequest,
  });

  return <PaymentView {...view} logisticData={logisticData} />;
}
