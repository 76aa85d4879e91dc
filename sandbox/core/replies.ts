/** An answer that is more than JSON with HTTP status 200. */
export class Reply {
  constructor(
    readonly content: string | Uint8Array,
    readonly headers: Record<string, string>,
    readonly httpStatus = 200,
  ) {}
}

export const ok = (data: unknown = {}, besides: object = {}) => ({ status: 1, message: 'success', data, ...besides });

/** The operator's servers refuse in the body, under HTTP status 200. */
export const refuse = (message: string, besides: object = {}) => ({ status: 0, message, ...besides });

export const file = (contentType: string, content: string | Uint8Array, httpStatus?: number) =>
  new Reply(content, { 'Content-Type': contentType }, httpStatus);

export const json = (body: unknown, httpStatus?: number) =>
  file('application/json; charset=utf-8', JSON.stringify(body) ?? '', httpStatus);

export const redirect = (address: string) => new Reply('', { Location: address }, 302);

export const asReply = (answer: unknown) => (answer instanceof Reply ? answer : json(answer));

/** Thrown from any depth of a handler to answer at once: `throw new Refusal(refuse('no such order'))`. */
export class Refusal extends Error {
  constructor(readonly answer: unknown) {
    super('refused');
  }
}
