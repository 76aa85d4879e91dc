import { API } from '@/api/API';
import type { Thunk } from '@/store/types';

const ENRICHMENT_TIMEOUT = 5000;

/** The request's headers as the mobile network saw them. Their names come in any case. */
export type EnrichmentData = Record<string, string | undefined>;

export const getEnrichmentData = (): Thunk<EnrichmentData> => () =>
  API.getEnrichment<EnrichmentData>({ timeout: ENRICHMENT_TIMEOUT });
