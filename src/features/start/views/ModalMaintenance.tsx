import { Image, useForeground, width } from '@/components';
import { getStatus } from '@/features/settings/status';
import { useAppDispatch } from '@/store/hooks';
import { handleAsync } from '@/utils/values';
import { AppBlocker, type BlockerProps } from './AppBlocker';

export function ModalMaintenance(props: BlockerProps) {
  const dispatch = useAppDispatch();

  // Nothing else asks while the app is covered, so only a restart would end the maintenance.
  useForeground(() => props.visible && handleAsync(dispatch(getStatus())));

  return (
    <AppBlocker {...props} reason="maintenance" picture={<Image source="img-maintenance" imgWidth={width * 0.8} />} />
  );
}
