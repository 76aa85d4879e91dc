/*
 * Declares the mini-game load, click and close events; load declares time, date and URL.
 */
import { event, eventWith, stampedEvent } from './rows';

export const analyticMiniGames = {
  onLoadMiniGame: eventWith<'time' | 'date' | 'URL'>('miniGames_load', 'Mini Games'),
  onPressMiniGame: event('miniGames_click', 'Mini Games'),
  onCloseMiniGame: stampedEvent('miniGames_close', 'Mini Games'),
};
