import { DeviceEventEmitter } from 'react-native';
import { isSwitchOn } from '@/features/settings/switches';
import { store } from '@/store/store';

const EVENT = 'KelvoSpaceVanillaCallback';

export function openCommunityLink(thread = '') {
  if (isSwitchOn(store.getState().setting.featureStatus, 'KELVO_SPACE')) DeviceEventEmitter.emit(EVENT, thread);
}

export const onCommunityLink = (listener: (thread: string) => void) => DeviceEventEmitter.addListener(EVENT, listener);
