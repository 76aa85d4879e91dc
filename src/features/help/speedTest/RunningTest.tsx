/*
 * Draws the progress of a running measurement from the events of networkMeter, in two phases, the
 * second of which begins when the download has finished.
 */
import { useEffect, useState } from 'react';
import { networkMeter } from '@/libraries';
import { PopupSpeedTest } from '../views/PopupSpeedTest';

const start = { step: 0, percent: 0 };

/** Follows the running test by itself, so that its progress redraws nothing else. */
export function RunningTest({ onClose }: { onClose: () => void }) {
  const [{ step, percent }, setProgress] = useState(start);

  useEffect(() => {
    const listener = networkMeter.listen({
      // The listener is made once, so it needs the updater form to keep the current step instead
      // of the one from the first render.
      onShooterTransferProgress: progress =>
        progress.status !== 'completed' && setProgress(known => ({ ...known, percent: progress.percent })),
      onStepFinished: ({ thpDirection }) => thpDirection === 'DOWNLOAD' && setProgress({ step: 1, percent: 0 }),
    });
    return () => listener.remove();
  }, []);

  return <PopupSpeedTest modalVisible testPosition={step} progress={percent} onRequestClose={onClose} />;
}
