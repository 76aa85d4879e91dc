import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { INDOMARET_POINT } from '@/utils/constants/orders';
import { getPickupInstructionIndomaret } from '../actions';
import { PickupGuidePage } from '../views/parts/guides';

export function PickupInstructionIndomaret({ navigation }: ScreenProps) {
  const path = useAppSelector(state => state.order.detail?.shipping_type) || INDOMARET_POINT;
  const request = getPickupInstructionIndomaret({ path });
  return <PickupGuidePage name="PickupInstructionIndomaret" request={request} onClose={navigation.goBack} />;
}
