/*
 * Resolves to the data of guestAnswers.login() and dispatches nothing itself.
 */
import { guestAnswers } from '@/features/community/guestAnswers';
import type { Thunk } from '@/store/types';

export const getUrlLoginVanillaGuest = (): Thunk<string> => async () => guestAnswers.login().data;
