import { offerControls } from '../standIn';
import type * as Phone from './index';

let isPublished = false;
let restarts = 0;

offerControls('scriptUpdates', {
  publish() {
    isPublished = true;
  },
  restarts: () => restarts,
});

export const downloadNewScript: typeof Phone.downloadNewScript = async () => isPublished;

export const restartWithNewScript: typeof Phone.restartWithNewScript = async () => {
  isPublished = false;
  restarts += 1;
};
