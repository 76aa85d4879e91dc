// Setting: `{ isBroken: true }`. Control: `played`, the number of sounds so far.
import { Asset } from 'expo-asset';
import { offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';

let played = 0;

offerControls('sound', { played: () => played });

export const loadSound: typeof Phone.loadSound = file =>
  new Promise((resolve, reject) => {
    const isBroken = standInSetting<{ isBroken?: boolean }>('sound')?.isBroken;
    const audio = new Audio(isBroken ? 'data:,' : Asset.fromModule(file).uri);
    audio.onerror = () => reject(new Error('The sound did not load'));
    audio.oncanplaythrough = () =>
      resolve({
        release: () => audio.pause(),
        async play() {
          played += 1;
          await audio.play();
        },
      });
  });
