import { isSuccess } from '@/api/answers';
import { mayHaveArrived } from '@/api/failures';
import type { ApiResponseBody } from '@/api/types';
import { lacksPackage } from '@/features/orders/placing/placeOrder';
import type { BundleMap } from '@/store/catalogueRecords';
import { takeUpAttempt } from '@/store/slices/auth';
import { setOrder, type OrderDraft } from '@/store/slices/order';
import { noteProducts } from '@/store/slices/products';
import type { RootState, Thunk } from '@/store/types';
import { calculateLocal } from '@/utils/sealHelper';
import { clearLoginAttempts, getLoginAttempts, setLoginAttempts } from '@/utils/storage';
import { isCanParseJson, isEmpty, ownEntry } from '@/utils/values';

type Errand = {
  /** Whom a code was sent to. On a provider's page there is none. */
  number?: string;
  /** When that number may ask for another code. */
  nextCodeAt?: number;
  /** The provider's account is for the user who is signed in. */
  isLinking?: boolean;
  /** The user has come from the package choice. */
  isSelectBundle?: boolean;
};

/** What a newcomer has chosen before the login. No list knows the making of a package of their own. */
type Basket = { draft: OrderDraft; packages: BundleMap };

/** A login whose user has to leave the app, for a code or a provider's page. The phone may end the app meanwhile. */
type KeptAttempt = Pick<RootState['auth'], 'authId' | 'provider' | 'socmedUrl'> &
  Errand & { basket?: Basket; goodUntil: number };

const CODE_LIFETIME = 300_000;
/** An account may be made there first, or its password looked for. */
const PAGE_LIFETIME = 1_800_000;

async function readAttempts() {
  const text = await getLoginAttempts();
  const kept: unknown = isCanParseJson(text) ? JSON.parse(text) : undefined;
  return Array.isArray(kept) ? (kept as KeptAttempt[]).filter(({ goodUntil }) => goodUntil > Date.now()) : [];
}

async function replaceAttempt(number?: string, ...by: KeptAttempt[]) {
  const others = (await readAttempts()).filter(attempt => attempt.number !== number);
  const attempts = [...others, ...by];
  if (attempts.length === 0) return void (await clearLoginAttempts());
  await setLoginAttempts(await calculateLocal({ value: JSON.stringify(attempts), stamp: Date.now() }));
}

/** The attempt with this number. Without a number, the one that waits for its callback. */
export const findAttempt = async (number?: string) => (await readAttempts()).find(attempt => attempt.number === number);

export const dropAttempt = (number?: string) => replaceAttempt(number);

/** Whoever has only looked at the packages, and now logs in, may have a line or an order already. */
export const isJoining = ({ order }: RootState, isSelectBundle = false) =>
  isSelectBundle || Boolean(order.draft.isTakenUp);

function basketOf(state: RootState, isSelectBundle?: boolean): Basket | undefined {
  const { draft } = state.order;
  // What comes from a sale needs the sale's own records.
  const isOnSale = !isEmpty(draft.bundleFS) || !isEmpty(draft.addonFS);
  if (!isJoining(state, isSelectBundle) || isOnSale || lacksPackage(state)) return undefined;
  const records = Object.keys(draft.bundle ?? {}).map(id => [id, ownEntry(state.products.known.packages, id)]);
  return { draft, packages: Object.fromEntries(records) };
}

/** Keeps the attempt in `auth`. */
export const keepAttempt =
  (errand: Errand): Thunk =>
  async (_, getState) => {
    const state = getState();
    const { authId, provider, socmedUrl } = state.auth;
    const goodUntil = Date.now() + (errand.number ? CODE_LIFETIME : PAGE_LIFETIME);
    const basket = basketOf(state, errand.isSelectBundle);
    await replaceAttempt(errand.number, { ...errand, authId, provider, socmedUrl, basket, goodUntil });
  };

/** Goes on with it, and in a new run of the app also with what was chosen before it. */
export const resumeAttempt =
  (attempt: KeptAttempt, isSelectBundle = false): Thunk =>
  async (dispatch, getState) => {
    dispatch(takeUpAttempt(attempt));
    // Another package may have been chosen since.
    if (isSelectBundle) return replaceAttempt(attempt.number, { ...attempt, basket: basketOf(getState(), true) });
    if (!attempt.basket || !lacksPackage(getState())) return;
    dispatch(noteProducts({ packages: attempt.basket.packages }));
    dispatch(setOrder({ ...attempt.basket.draft, isTakenUp: true }));
  };

/** After a wrong code the server goes on with another id, and may let the user wait longer for the next code. */
export async function renewKeptAttempt(number: string, { authId, wait }: { authId?: string; wait?: number }) {
  const attempt = await findAttempt(number);
  if (!attempt) return;
  const nextCodeAt = wait === undefined ? attempt.nextCodeAt : Date.now() + wait;
  await replaceAttempt(number, { ...attempt, authId: authId ?? attempt.authId, nextCodeAt });
}

/**
 * A new code voids the one before. Whoever leaves before the answer never hears of it, and must not be led back to the
 * old one. A refusal voids nothing.
 */
export const voidingKept =
  <Answer extends Pick<ApiResponseBody, 'status'>>(number: string, request: Thunk<Answer>): Thunk<Answer> =>
  async (dispatch, getState) => {
    const earlier = await findAttempt(number);
    if (!earlier) return dispatch(request);
    const putBack = () => replaceAttempt(number, { ...earlier, authId: getState().auth.authId });
    await dropAttempt(number);
    try {
      const answer = await dispatch(request);
      if (!isSuccess(answer)) await putBack();
      return answer;
    } catch (failure) {
      if (!mayHaveArrived(failure)) await putBack();
      throw failure;
    }
  };
