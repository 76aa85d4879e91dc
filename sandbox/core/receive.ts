import type { IncomingMessage } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { URLSearchParams } from 'node:url';
import { json, Refusal, refuse } from './replies';
import type { Received } from './types';

type Content = Pick<Received, 'body' | 'files'>;

const fieldsOf = (text: string) => Object.fromEntries(new URLSearchParams(text));

function readMultipart(bytes: Buffer, contentType: string): Content {
  const boundary = /boundary="?([^";]+)/.exec(contentType)?.[1];
  if (!boundary) throw new Error('no boundary in the content type');

  const content: Content = { body: {}, files: {} };
  // Latin-1 maps each byte to one character, so that files survive being cut as text.
  for (const part of `\r\n${bytes.toString('latin1')}`.split(`\r\n--${boundary}`).slice(1, -1)) {
    const headEnd = part.indexOf('\r\n\r\n');
    const head = Buffer.from(part.slice(0, headEnd), 'latin1').toString();
    const value = Buffer.from(part.slice(headEnd + 4), 'latin1');
    const field = /; name="([^"]*)"/.exec(head)?.[1] ?? '';
    const name = /; filename="([^"]*)"/.exec(head)?.[1];
    if (name === undefined) content.body[field] = value.toString();
    else content.files[field] = { name, type: /content-type: *(\S+)/i.exec(head)?.[1] ?? '', content: value };
  }
  return content;
}

function readContent(bytes: Buffer, contentType = ''): Content {
  if (bytes.length === 0) return { body: {}, files: {} };
  try {
    if (contentType === 'application/octet-stream') {
      return { body: {}, files: { body: { name: '', type: contentType, content: bytes } } };
    }
    if (contentType.startsWith('multipart/form-data')) return readMultipart(bytes, contentType);
    const isForm = contentType.startsWith('application/x-www-form-urlencoded');
    return { body: isForm ? fieldsOf(bytes.toString()) : JSON.parse(bytes.toString()), files: {} };
  } catch (error) {
    throw new Refusal(json(refuse(`unreadable body: ${error}`), 400));
  }
}

export async function receive(request: IncomingMessage, path: string): Promise<Received> {
  const { method = 'GET', url = '/' } = request;
  const headers = Object.fromEntries(Object.entries(request.headers).map(([name, value]) => [name, String(value)]));
  return {
    method,
    url,
    origin: `http://${headers.host}`,
    path,
    query: fieldsOf(url.replace(/^[^?]*/, '')),
    headers,
    ...readContent(await buffer(request), headers['content-type']),
  };
}
