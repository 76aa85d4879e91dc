import { offerControls } from '../standIn';
import type * as Phone from './index';

let looks = 0;

offerControls('scriptUpdates', { looks: () => looks });

export const downloadNewScript: typeof Phone.downloadNewScript = async () => {
  looks += 1;
};
