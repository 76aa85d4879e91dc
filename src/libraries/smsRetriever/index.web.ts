// Setting: `{ isAvailable: false }` makes the start fail. `receive(text)` plays a message that reaches the phone.
import { isAndroid } from '../platform';
import { offerControls, standInSetting } from '../standIn';
import { createListeners } from '../standIn/listeners';
import type * as Phone from './index';

const listeners = createListeners<string>();
let isWaiting = false;

offerControls('smsRetriever', {
  receive(text: string) {
    if (!isWaiting) return;
    isWaiting = false;
    listeners.emit(text);
  },
});

export const startSmsRetriever: typeof Phone.startSmsRetriever = async () => {
  if (standInSetting<{ isAvailable?: boolean }>('smsRetriever')?.isAvailable === false) {
    throw new Error('The SMS retriever is not available');
  }
  isWaiting = isAndroid;
  return isWaiting;
};

export const onSmsReceived: typeof Phone.onSmsReceived = listeners.add;
