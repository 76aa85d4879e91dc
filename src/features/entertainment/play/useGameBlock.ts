import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { useScreenCalls } from '@/components';
import { gamesAddress } from '@/features/web/gamesPortal';
import { store } from '@/store/store';
import { dayjs } from '@/utils/time';
import { leaveGames, visitGames } from '../games/visit';

function reportGames() {
  const { game, profile } = store.getState();
  const now = dayjs();
  Analytic.onLoadMiniGame({ time: now.format('HH:mm:ss'), date: now.format('DD/MM/YY'), URL: game.gameUrl });
  insider.onLoadMinigames(profile.id);
  Analytic.onPressMiniGame();
}

/** Where there is no in-app browser the block opens a window of its own. */
export function useGameBlock() {
  const { ask, send } = useScreenCalls();
  const [ownWindow, setOwnWindow] = useState('');

  return {
    ownWindow,
    openGames(gameUrl?: string) {
      reportGames();
      ask(gamesAddress(gameUrl), {
        onDone: address => send(visitGames(address), { onFail: () => setOwnWindow(address) }),
      });
    },
    closeOwnWindow() {
      Analytic.onCloseMiniGame();
      setOwnWindow('');
      send(leaveGames());
    },
  };
}
