import { offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';

const setting = standInSetting<{ isBroken?: boolean }>('audio') ?? {};
let player: HTMLAudioElement | undefined;

offerControls('audio', { isSetUp: () => player !== undefined });

export const setUpPlayer: typeof Phone.setUpPlayer = async () => {
  if (setting.isBroken) throw new Error('The player cannot be set up');
  player ??= new Audio();
};

export const pausePlayer: typeof Phone.pausePlayer = async () => player?.pause();

export const resetPlayer: typeof Phone.resetPlayer = async () => {
  player?.removeAttribute('src');
  player?.load();
};
