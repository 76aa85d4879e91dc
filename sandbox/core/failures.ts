import type { ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';
import { asReply, file, json, refuse, Reply } from './replies';

export interface Failure {
  /** Answers this instead of running the handler: a refusal, or any other answer that a test needs. */
  body?: unknown;
  /** Answers with this HTTP status instead of running the handler. */
  httpStatus?: number;
  /** Answers a gateway's page instead of running the handler. */
  notJson?: boolean;
  /** Runs the handler all the same, before `body`, `httpStatus` or `notJson` takes its answer's place. */
  acts?: boolean;
  /** Takes fields out of the handler's answer: "data.price", or "data.items.*.price" for each of a list. */
  without?: string[];
  /** Holds the finished answer back for so many milliseconds, or until the promise settles. */
  delay?: number | Promise<unknown>;
  /** Drops the connection before the handler has done its work, or after it. */
  cutOff?: 'before' | 'after';
}

function remove(value: unknown, [name, ...deeper]: string[]) {
  if (typeof value !== 'object' || value === null) return;
  const record = value as Record<string, unknown>;
  for (const key of name === '*' ? Object.keys(record) : [name]) {
    if (deeper.length > 0) remove(record[key], deeper);
    else delete record[key];
  }
}

export async function replyUnder(failure: Failure, handle: () => unknown): Promise<Reply> {
  const { body, httpStatus, notJson, acts, without, cutOff } = failure;
  if (acts) await handle();
  if (notJson) return file('text/html', '<html><body>Service unavailable</body></html>', httpStatus);
  if (body !== undefined) return json(body, httpStatus);
  if (acts) return json({ message: 'Bad gateway' }, httpStatus);
  if (httpStatus || cutOff === 'before') return json(refuse('failed on request'), httpStatus);

  const reply = asReply(await handle());
  if (!without) return reply;
  const answer: unknown = JSON.parse(reply.content.toString());
  for (const field of without) remove(answer, field.split('.'));
  return json(answer, reply.httpStatus);
}

export async function deliver(response: ServerResponse, reply: Reply, { delay, cutOff }: Failure = {}) {
  await (typeof delay === 'number' ? sleep(delay, undefined, { ref: false }) : delay);
  const length = Buffer.byteLength(reply.content);
  response.writeHead(reply.httpStatus, { 'Cache-Control': 'no-store', ...reply.headers, 'Content-Length': length });
  // Cut in mid-answer: a browser silently repeats a request whose connection closed before the first byte.
  if (cutOff) response.write(Buffer.from(reply.content).subarray(0, length - 1), () => response.destroy());
  else response.end(reply.content);
}
