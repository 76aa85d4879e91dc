import { API } from '@/api/API';
import type { Thunk } from '@/store/types';
import { getIPAddress } from '@/utils/networkInfo';
import { lowercaseObject } from '@/utils/records';

const ENRICHMENT_TIMEOUT = 5000;
const PRIVATE_ADDRESS = /^(127|10|192\.168|172\.(1[6-9]|2\d|3[01]))\./;

/** The request's headers as the mobile network saw them. Their names come in any case. */
export type EnrichmentData = Record<string, string | undefined>;

export const getEnrichmentData = (): Thunk<EnrichmentData> => () =>
  API.getEnrichment<EnrichmentData>({ timeout: ENRICHMENT_TIMEOUT });

/** What a network login sends as "x-macip". Empty when it cannot be found out. */
export const getPublicAddress = (): Thunk<string> => async dispatch => {
  try {
    const own = await getIPAddress();
    if (own && !PRIVATE_ADDRESS.test(own)) return own;
    return lowercaseObject(await dispatch(getEnrichmentData()))['x-ue-ip'] || own;
  } catch {
    return '';
  }
};
