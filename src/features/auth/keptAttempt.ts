import { isSuccess } from '@/api/answers';
import { mayHaveArrived } from '@/api/failures';
import type { ApiResponseBody } from '@/api/types';
import { setCiamAuthId, setCiamSocmedUrl, setProvider } from '@/store/slices/auth';
import type { RootState, Thunk } from '@/store/types';
import { calculateLocal } from '@/utils/sealHelper';
import { clearLoginAttempt, getLoginAttempt, setLoginAttempt } from '@/utils/storage';

/** A login whose user has to leave the app, for a code or a provider's page. The phone may end the app meanwhile. */
type KeptAttempt = Pick<RootState['auth'], 'authId' | 'provider' | 'socmedUrl'> & {
  /** Whom a code was sent to. A social account has none. */
  number: string;
  /** When that number may ask for another code. */
  nextCodeAt: number;
  goodUntil: number;
};

/** As long as a code. */
const LIFETIME = 300_000;

const putAttempt = async (attempt: KeptAttempt) =>
  setLoginAttempt(await calculateLocal({ value: JSON.stringify(attempt), stamp: attempt.authId }));

async function readAttempt() {
  const kept = await getLoginAttempt();
  const attempt = kept ? (JSON.parse(kept) as KeptAttempt) : undefined;
  if (!attempt || attempt.goodUntil > Date.now()) return attempt;
  await clearLoginAttempt();
  return undefined;
}

export async function findAttempt(number: string) {
  const attempt = await readAttempt();
  return attempt?.number === number ? attempt : undefined;
}

/** Keeps the attempt in `auth`, in place of any other. */
export const keepAttempt =
  ({ number, nextCodeAt } = { number: '', nextCodeAt: 0 }): Thunk =>
  async (_, getState) => {
    const { authId, provider, socmedUrl } = getState().auth;
    await putAttempt({ authId, provider, socmedUrl, number, nextCodeAt, goodUntil: Date.now() + LIFETIME });
  };

/** After a wrong code the server goes on with another id. */
export async function renewKeptAttempt(authId: string) {
  const attempt = await readAttempt();
  if (attempt) await putAttempt({ ...attempt, authId });
}

/** Puts a kept attempt back into `auth`. */
export const takeUp =
  ({ authId, provider, socmedUrl }: KeptAttempt): Thunk =>
  async dispatch => {
    dispatch(setProvider(provider));
    dispatch(setCiamAuthId(authId));
    dispatch(setCiamSocmedUrl(socmedUrl));
  };

/**
 * A new code voids the one before. Whoever leaves before the answer never hears of it, and must not be led back to the
 * old one. A refusal voids nothing.
 */
export const voidingKept =
  <Answer extends Pick<ApiResponseBody, 'status'>>(number: string, request: Thunk<Answer>): Thunk<Answer> =>
  async (dispatch, getState) => {
    const earlier = await findAttempt(number);
    if (!earlier) return dispatch(request);
    const putBack = () => putAttempt({ ...earlier, authId: getState().auth.authId });
    await clearLoginAttempt();
    try {
      const answer = await dispatch(request);
      if (!isSuccess(answer)) await putBack();
      return answer;
    } catch (failure) {
      if (!mayHaveArrived(failure)) await putBack();
      throw failure;
    }
  };
