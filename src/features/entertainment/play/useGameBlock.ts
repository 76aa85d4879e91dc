import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import type { Played } from '@/features/stamps/games/visit';
import { store } from '@/store/store';
import { dayjs } from '@/utils/time';
import { useGames } from '../games/useGames';

function reportGames() {
  const { game, profile } = store.getState();
  const now = dayjs();
  Analytic.onLoadMiniGame({ time: now.format('HH:mm:ss'), date: now.format('DD/MM/YY'), URL: game.gameUrl });
  insider.onLoadMinigames(profile.id);
  Analytic.onPressMiniGame();
}

export function useGameBlock() {
  const games = useGames();
  return {
    ownWindow: games.address,
    openGames(isPlayed: Played, gameUrl?: string) {
      reportGames();
      games.open(isPlayed, gameUrl);
    },
    closeOwnWindow() {
      Analytic.onCloseMiniGame();
      games.close();
    },
  };
}
