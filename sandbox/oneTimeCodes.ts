import { randomInt } from 'node:crypto';
import { keptFor } from './core/state';
import type { World } from './core/types';

/** Times are in seconds. */
export interface CodeRules {
  /** Named in the message: "login". */
  purpose: string;
  lifetime: number;
  resendWait: number;
  maxRequests: number;
  requestLock: number;
  maxWrong: number;
  wrongLock: number;
}

type Lock = 'tooManyRequests' | 'tooManyWrong';
type Waiting<Outcome> = { outcome: Outcome; wait: number };

const clockOf = keptFor((_: World) => ({ skipped: 0 }));
const nowIn = (world: World) => Date.now() / 1000 + clockOf(world).skipped;

/** For tests: codes age and locks run out as if this many seconds had gone by. */
export function passTime(world: World, seconds: number) {
  clockOf(world).skipped += seconds;
}

const newLedger = () => ({ code: '', sentAt: -Infinity, requests: 0, wrong: 0, wrongAt: -Infinity });

/** The codes of one purpose, counted for each recipient. A right code wipes the counts. */
export function oneTimeCodes(rules: CodeRules) {
  const ledgersOf = keptFor((_: World) => new Map<string, ReturnType<typeof newLedger>>());

  function open(world: World, recipient: string) {
    const ledger = ledgersOf(world).get(recipient) ?? newLedger();
    ledgersOf(world).set(recipient, ledger);
    const now = nowIn(world);
    const left = (since: number, length: number) => Math.ceil(length - (now - since));
    if (left(ledger.sentAt, rules.requestLock) <= 0) ledger.requests = 0;
    if (left(ledger.wrongAt, rules.wrongLock) <= 0) ledger.wrong = 0;

    const wrongLock = (): Waiting<'tooManyWrong'> | false =>
      ledger.wrong >= rules.maxWrong && { outcome: 'tooManyWrong', wait: left(ledger.wrongAt, rules.wrongLock) };
    return { ledger, now, left, wrongLock };
  }

  return {
    /** `wait` is the time until the next request. */
    send(world: World, recipient: string): Waiting<'sent' | 'tooSoon' | Lock> {
      const { ledger, now, left, wrongLock } = open(world, recipient);
      const lock = wrongLock();
      if (lock) return lock;

      const wait = left(ledger.sentAt, rules.resendWait);
      if (wait > 0 && ledger.requests <= rules.maxRequests) return { outcome: 'tooSoon', wait };
      if (ledger.requests === rules.maxRequests) {
        // The lock runs from the first request too many, and the last code ends with it.
        Object.assign(ledger, { code: '', sentAt: now, requests: ledger.requests + 1 });
      }
      if (ledger.requests > rules.maxRequests) {
        return { outcome: 'tooManyRequests', wait: left(ledger.sentAt, rules.requestLock) };
      }

      Object.assign(ledger, {
        code: String(randomInt(100_000, 1_000_000)),
        sentAt: now,
        requests: ledger.requests + 1,
      });
      world.log(`Kelvo ${rules.purpose} code ${ledger.code} for ${recipient}`);
      return { outcome: 'sent', wait: rules.resendWait };
    },

    check(world: World, recipient: string, code: unknown): Waiting<'right' | 'wrong' | 'expired' | 'tooManyWrong'> {
      const { ledger, now, left, wrongLock } = open(world, recipient);
      if (!ledger.code || left(ledger.sentAt, rules.lifetime) <= 0)
        return wrongLock() || { outcome: 'expired', wait: 0 };
      if (code === ledger.code) {
        ledgersOf(world).delete(recipient);
        return { outcome: 'right', wait: 0 };
      }
      ledger.wrong++;
      ledger.wrongAt = now;
      const lock = wrongLock();
      if (lock) ledger.code = '';
      return lock || { outcome: 'wrong', wait: 0 };
    },
  };
}
