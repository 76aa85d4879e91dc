import type { LoadState } from '@/components';
import { ModalAddOnRegion } from '@/features/renew/views/ModalAddOnRegion';
import type { ToppingCountry } from '@/store/catalogueRecords';

type Props = {
  visible?: boolean;
  load: LoadState;
  toppingCountry?: ToppingCountry[];
  onPressRegion?: (title: string) => unknown;
  onRequestClose?: () => unknown;
};

export function ModalToppingRegionGift({ onPressRegion, onRequestClose, ...picker }: Props) {
  return <ModalAddOnRegion {...picker} onPressRegion={title => onPressRegion?.(title)} onClose={onRequestClose} />;
}
