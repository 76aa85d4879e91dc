import { Image, width } from '@/components';
import { AppBlocker, type BlockerProps } from './AppBlocker';

export function ModalMaintenance(props: BlockerProps) {
  return (
    <AppBlocker {...props} reason="maintenance" picture={<Image source="img-maintenance" imgWidth={width * 0.8} />} />
  );
}
