import { useState } from 'react';
import { useScreenCalls } from '@/components';
import { leaveGames, visitGames, type Played } from '@/features/stamps/games/visit';
import { gamesAddress } from '@/features/web/gamesPortal';

/** Where there is no in-app browser the games open in a window of the page's own, which has an `address` then. */
export function useGames(onRedeem?: () => unknown) {
  const { ask, send } = useScreenCalls();
  const [ownWindow, setOwnWindow] = useState<{ address: string; isPlayed: Played }>();

  return {
    address: ownWindow?.address ?? '',
    open(isPlayed: Played, gameUrl?: string) {
      ask(gamesAddress(gameUrl), {
        onDone: address =>
          send(visitGames(address, isPlayed, onRedeem), { onFail: () => setOwnWindow({ address, isPlayed }) }),
      });
    },
    close() {
      setOwnWindow(undefined);
      if (ownWindow) send(leaveGames(ownWindow.isPlayed, onRedeem));
    },
  };
}
