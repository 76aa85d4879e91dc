import { placeOrder } from '@/features/orders/placing/placeOrder';
import { mappingMsisdnToDraft } from '@/features/orders/rebuiltDraft';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { setOrder } from '@/store/slices/order';
import { ORDER_REQUEST_SIM } from '@/utils/constants';
import { payPlainOrder, type PageOrder } from '../methods/pageSteps';
import { usePaymentPage } from '../methods/usePaymentPage';
import { PaymentView } from '../methods/views/PaymentView';
import { validateAnalytic } from '../reports';

const simRequest: PageOrder = {
  orderType: ORDER_REQUEST_SIM,
  onOrder: detail => async (dispatch, getState) => {
    dispatch(validateAnalytic(detail)).catch(doNothing);
    dispatch(setOrder(mappingMsisdnToDraft(getState())));
  },
};

export function PaymentReqSim({ navigation, route }: ScreenProps<'PAYMENTREQSIM'>) {
  const logisticData = useAppSelector(state => state.logistic.data);
  const kind = useAppSelector(({ order: { draft } }) => (draft.pickup ? 'simPickup' : draft.delivery && 'simDelivery'));
  const { view, submitOrder, run } = usePaymentPage({
    ...simRequest,
    navigation,
    route,
    create: kind ? placeOrder(kind) : undefined,
  });

  return (
    <PaymentView
      {...view}
      isHideFeatureVoucher
      logisticData={logisticData}
      validateOrder={() => run(payPlainOrder(simRequest, { from: 'PAYMENTREQSIM', submitOrder }))}
    />
  );
}
