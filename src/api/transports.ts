import { exchange, httpRequest, isFormData } from '@/libraries/http';
import { toFormData } from '@/libraries/http/formData';
import { isIos } from '@/libraries/platform';
import { FORM_DATA } from '@/utils/constants';
import { isEmpty } from '@/utils/values';
import { isRecord } from './answers';
import { layered, type Headers } from './headers';
import type { Method, RequestPayload } from './types';

export interface RequestRecord {
  url: string;
  method: Method;
  headers: Headers;
  data?: string | FormData;
  timeout?: number;
}

export async function encodeBody({ body, type }: RequestPayload) {
  if (isFormData(body)) return body;
  if (isEmpty(body)) return undefined;
  return type === FORM_DATA && isRecord(body) ? toFormData(body) : JSON.stringify(body);
}

/** Rejects for an HTTP status outside 200 to 299. */
const httpClient = (request: RequestRecord) => httpRequest({ ...request, timeout: request.timeout || 60_000 });

/** Resolves for any HTTP status. */
const fetchWithTimeout = ({ url, method, headers, data, timeout }: RequestRecord) =>
  exchange({
    url,
    method,
    headers: layered({ Accept: 'application/json; charset=utf-8', 'Access-Control-Allow-Origin': '*' }, headers),
    data: method === 'POST' ? (data ?? '') : undefined,
    timeout: timeout || 30_000,
  });

export const transportFor = ({ isBypassValidation }: RequestPayload) =>
  isIos || isBypassValidation ? httpClient : fetchWithTimeout;
