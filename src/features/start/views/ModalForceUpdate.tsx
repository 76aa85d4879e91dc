import { Button, Image, width } from '@/components';
import { updateApp } from '@/features/settings/inAppUpdateHelper';
import { handleAsync } from '@/utils/values';
import { AppBlocker, type BlockerProps } from './AppBlocker';

export function ModalForceUpdate(props: BlockerProps) {
  return (
    <AppBlocker
      {...props}
      reason="forceUpdate"
      picture={<Image source="img-force-update" imgHeight={width * 0.7} />}
      button={<Button title="button.updateNow" onPress={() => handleAsync(updateApp(true))} />}
    />
  );
}
