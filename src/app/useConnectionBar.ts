/*
 * Turns connection reports into the state of a bar: hidden while connected, shown on a loss, and
 * shown for 5 seconds more after the return. A new loss in that time clears the timer, so the bar
 * stays.
 */
import { useEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import type { Connection } from '@/libraries/connection';

const RETURN_NOTICE_MS = 5000;

const hidden = { isShow: false, isConnected: true, type: '' };

const kindOf = ({ type, isInternetReachable }: Connection) =>
  ['wifi', 'cellular'].includes(type) && !isInternetReachable ? 'no-inet' : type;

/** What the connection bar shows, and the function that tells it of each change. */
export function useConnectionBar() {
  const [bar, setBar] = useState(hidden);
  const isLost = !bar.isConnected;
  const isBack = bar.isShow && bar.isConnected;

  useEffect(() => {
    if (isLost) Analytic.onLoadLostInternetiJoin();
  }, [isLost]);

  useEffect(() => {
    if (!isBack) return;
    const timer = setTimeout(() => setBar(hidden), RETURN_NOTICE_MS);
    return () => clearTimeout(timer);
  }, [isBack]);

  const report = (connection: Connection) =>
    setBar(shown => {
      // Unknown and repeated states return the same object and cause no redraw. As the bar starts
      // out connected, a first report of a working connection shows nothing.
      if (connection.isConnected === null || connection.isConnected === shown.isConnected) return shown;
      return connection.isConnected
        ? { ...shown, isConnected: true }
        : { isShow: true, isConnected: false, type: kindOf(connection) };
    });

  return [bar, report] as const;
}
