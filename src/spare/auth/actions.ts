/*
 * Requests the profile and resolves with what dataOf returns; a failed request rejects to the
 * dispatcher.
 */
import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { RequestPayload } from '@/api/types';
import type { Thunk } from '@/store/types';

export const getCiamProfile =
  (payload?: RequestPayload): Thunk<unknown> =>
  async () =>
    dataOf(await API.getCiamProfile(payload));
