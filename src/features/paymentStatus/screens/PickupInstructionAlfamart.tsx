import type { ScreenProps } from '@/navigation/routes';
import { getPickupInstructionAlfamart } from '../actions';
import { PickupGuidePage } from '../views/parts/guides';

export function PickupInstructionAlfamart({ navigation }: ScreenProps) {
  const request = getPickupInstructionAlfamart();
  return <PickupGuidePage name="PickupInstructionAlfamart" request={request} onClose={navigation.goBack} />;
}
