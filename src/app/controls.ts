import { API } from '@/api/API';
import { isDriven, offerControls } from '@/libraries/standIn';
import { store } from '@/store/store';
import * as sealHelper from '@/utils/sealHelper';
import * as storage from '@/utils/storage';

/** These reach the session token, so a page that a person opened does not offer them. */
export function offerAppControls() {
  if (!isDriven()) return;
  offerControls('api', API);
  offerControls('store', { dispatch: store.dispatch, getState: store.getState });
  offerControls('storage', { ...storage, ...sealHelper });
}
