import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/libraries';
import { calculateLocal } from '@/utils/sealHelper';
import { clearTypedIdentity, getTypedIdentity, setTypedIdentity } from '@/utils/storage';
import { handleAsync, isCanParseJson } from '@/utils/values';
import type { IdentityValues } from './form';

/** Long enough to find the family card among the pictures. */
const LIFETIME = 900_000;

type Kept = { values: IdentityValues; goodUntil: number };

async function keepNumbers(values: IdentityValues) {
  if (!Object.values(values).some(Boolean)) return;
  const kept: Kept = { values, goodUntil: Date.now() + LIFETIME };
  await setTypedIdentity(await calculateLocal({ value: JSON.stringify(kept), stamp: Date.now() }));
}

async function takeNumbers() {
  const text = await getTypedIdentity();
  await clearTypedIdentity();
  const kept = isCanParseJson(text) ? (JSON.parse(text) as Kept) : undefined;
  return kept && kept.goodUntil > Date.now() ? kept.values : undefined;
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
  const follow = useEffectEvent((isInFront: boolean) => (isInFront ? clearTypedIdentity() : keepNumbers(values)));

  useEffect(() => {
    void handleAsync(takeUp());
    const listener = onAppStateChange(state => void handleAsync(follow(state === 'active')));
    return () => {
      listener.remove();
      void handleAsync(clearTypedIdentity());
    };
  }, []);
}
