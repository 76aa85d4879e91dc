import { offerControls } from '../standIn';
import type * as Phone from './index';

let mayRotate = false;

offerControls('orientation', { mayRotate: () => mayRotate });

export const allowRotation: typeof Phone.allowRotation = async () => {
  mayRotate = true;
};

export const lockToPortrait: typeof Phone.lockToPortrait = async () => {
  mayRotate = false;
};
