import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/libraries';
import { doNothing } from '@/store/shapes';
import { calculateLocal } from '@/utils/sealHelper';
import { clearTypedIdentity, getTypedIdentity, setTypedIdentity } from '@/utils/storage';
import { handleAsync, isCanParseJson } from '@/utils/values';
import type { IdentityValues } from './form';

/** Long enough to find the family card among the pictures. */
const LIFETIME = 900_000;

type Kept = { values: IdentityValues; goodUntil: number };

let lastStep: Promise<unknown> = Promise.resolve();

/** Sealing takes a while, and after a mere glance at another app it must not end behind the wiping. */
function inTurn<Result>(step: () => Promise<Result>) {
  const turn = lastStep.then(step);
  lastStep = turn.catch(doNothing);
  return turn;
}

const wipeNumbers = () => inTurn(clearTypedIdentity);

const keepNumbers = (values: IdentityValues) =>
  inTurn(async () => {
    if (!Object.values(values).some(Boolean)) return;
    const kept: Kept = { values, goodUntil: Date.now() + LIFETIME };
    await setTypedIdentity(await calculateLocal({ value: JSON.stringify(kept), stamp: Date.now() }));
  });

async function readNumbers() {
  const text = await getTypedIdentity();
  return isCanParseJson(text) ? (JSON.parse(text) as Kept) : undefined;
}

const takeNumbers = () =>
  inTurn(async () => {
    const kept = await readNumbers();
    await clearTypedIdentity();
    return kept && kept.goodUntil > Date.now() ? kept.values : undefined;
  });

/** For the start of the app: whoever has sent them, or thought better of it, may never open the form again. */
export function wipeLateNumbers() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  async function wipeOnceLate() {
    const kept = await readNumbers();
    const left = kept ? kept.goodUntil - Date.now() : 0;
    if (left <= 0) return clearTypedIdentity();
    timer = setTimeout(() => void handleAsync(inTurn(wipeOnceLate)), left);
  }
  void handleAsync(inTurn(wipeOnceLate));
  return () => clearTimeout(timer);
}

/**
 * Who looks a number up in another app may find this one started anew. The typed numbers are stored, sealed, only while
 * another app is in front.
 */
export function useKeptNumbers(values: IdentityValues, restore: (values: IdentityValues) => void) {
  const takeUp = useEffectEvent(async () => {
    const kept = await takeNumbers();
    if (kept) restore(kept);
  });
  const follow = useEffectEvent((isInFront: boolean) => (isInFront ? wipeNumbers() : keepNumbers(values)));

  useEffect(() => {
    void handleAsync(takeUp());
    const listener = onAppStateChange(state => void handleAsync(follow(state === 'active')));
    return () => {
      listener.remove();
      void handleAsync(wipeNumbers());
    };
  }, []);
}
