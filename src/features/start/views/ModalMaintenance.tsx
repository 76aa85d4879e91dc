import { useEffect } from 'react';
import { Image, width } from '@/components';
import { getStatus } from '@/features/settings/status';
import { onAppStateChange } from '@/libraries';
import { useAppDispatch } from '@/store/hooks';
import { handleAsync } from '@/utils/values';
import { AppBlocker, type BlockerProps } from './AppBlocker';

export function ModalMaintenance(props: BlockerProps) {
  const dispatch = useAppDispatch();

  // Nothing else asks while the app is covered, so only a restart would end the maintenance.
  useEffect(() => {
    if (!props.visible) return;
    const listener = onAppStateChange(state => {
      if (state === 'active') void handleAsync(dispatch(getStatus()));
    });
    return () => listener.remove();
  }, [dispatch, props.visible]);

  return (
    <AppBlocker {...props} reason="maintenance" picture={<Image source="img-maintenance" imgWidth={width * 0.8} />} />
  );
}
