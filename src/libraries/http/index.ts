export interface HttpRequest {
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  headers?: Record<string, string>;
  /** A text or form data goes as it is, anything else as JSON. */
  data?: unknown;
  /** In milliseconds. Form data has as long again after each part that has gone out. */
  timeout?: number;
}

export interface HttpResponse {
  status: number;
  /** The parsed body when it is JSON, else its text. */
  data: unknown;
}

export class HttpStatusError extends Error {
  constructor(readonly response: HttpResponse) {
    super(`Request failed with status code ${response.status}`);
  }
}

const DEFAULT_TIMEOUT = 60_000;

export const isFormData = (value: unknown): value is FormData => value instanceof FormData;

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

function encoded(data: unknown, given: Record<string, string>) {
  const isContentType = (name: string) => name.toLowerCase() === 'content-type';
  const headers = Object.entries(given);

  // Only the platform knows the boundary that belongs into the content type of form data.
  if (isFormData(data)) return { body: data, headers: headers.filter(([name]) => !isContentType(name)) };
  if (data === undefined || typeof data === 'string') return { body: data, headers };
  if (!headers.some(([name]) => isContentType(name))) headers.push(['Content-Type', 'application/json']);
  return { body: JSON.stringify(data), headers };
}

/**
 * Resolves whatever the HTTP status; rejects with an error whose message is "Network Error" or "timeout".
 *
 * Not `fetch`: every platform words its lost connection differently, and Expo's cannot upload a file by its address.
 */
export function exchange({ url, method = 'GET', headers = {}, data, timeout = DEFAULT_TIMEOUT }: HttpRequest) {
  return new Promise<HttpResponse>((resolve, reject) => {
    // A browser drops the body of a GET; iOS would fail the request.
    const outgoing = encoded(method === 'GET' ? undefined : data, headers);
    const request = new XMLHttpRequest();
    request.open(method, url);
    for (const [name, value] of outgoing.headers) request.setRequestHeader(name, value);

    // Our own timer: the platforms' count idle time only, so a trickling answer would never end.
    let timer: ReturnType<typeof setTimeout>;
    function startTimer() {
      clearTimeout(timer);
      timer = setTimeout(() => {
        reject(new Error('timeout'));
        request.abort();
      }, timeout);
    }
    startTimer();
    // On a slow line photos take longer than any answer may.
    if (isFormData(outgoing.body)) request.upload.onprogress = startTimer;
    request.onload = () => {
      clearTimeout(timer);
      resolve({ status: request.status, data: parsed(request.responseText) });
    };
    request.onerror = request.ontimeout = () => {
      clearTimeout(timer);
      reject(new Error('Network Error'));
    };
    request.send(outgoing.body);
  });
}

/** A bare request that knows nothing of sessions. A status outside 200 to 299 rejects with an `HttpStatusError`. */
export async function httpRequest(request: HttpRequest) {
  const response = await exchange(request);
  if (response.status < 200 || response.status > 299) throw new HttpStatusError(response);
  return response;
}
