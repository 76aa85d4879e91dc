import { useEffect, useState } from 'react';
import { logFailure, useHasFocus } from '@/components';
import { getAppState, requestCameraWithReason } from '@/libraries';
import { Permission, PERMISSION_RESULT_TYPE, PERMISSION_TYPE } from '@/utils/permissions';

const { GRANTED, DENIED } = PERMISSION_RESULT_TYPE;
const ASK_EVERY = 1000;

// A prompt outlives the screen that opened it.
let openPrompt: Promise<string> | undefined;

function prompt(asksOnce: boolean) {
  openPrompt ??= (asksOnce ? requestCameraWithReason() : Permission.requestPermission(PERMISSION_TYPE.camera)).finally(
    () => (openPrompt = undefined),
  );
  return openPrompt;
}

/** Undefined until the phone has answered. Goes on looking, so that a change in the system's settings is noticed. */
export function useCameraPermission(asksOnce: boolean) {
  const [isGranted, setGranted] = useState<boolean>();
  const isWaiting = useHasFocus() && !isGranted;

  useEffect(() => {
    if (!isWaiting) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    async function look(isFirst: boolean) {
      const state = await Permission.checkPermission(PERMISSION_TYPE.camera);
      if (isOver) return;
      setGranted(state === GRANTED);
      const mayAsk = isFirst || (!asksOnce && state === DENIED && getAppState() === 'active');
      if (state !== GRANTED && mayAsk) setGranted((await prompt(asksOnce)) === GRANTED);
    }

    async function round(isFirst = false) {
      await look(isFirst).catch((failure: unknown) => {
        logFailure(failure);
        setGranted(false);
      });
      if (!isOver) timer = setTimeout(round, ASK_EVERY, false);
    }

    void round(true);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isWaiting, asksOnce]);

  return isGranted;
}
