import { routeOf } from './address';
import { request } from './ApiRequest';
import { endpoints, type OperationName } from './endpoints';
import { withSigning } from './signedOperations';
import { markSession } from './staleRequests';
import type { Operation, RequestPayload } from './types';

async function inTurn(answer: Promise<unknown>, turn: Promise<unknown>) {
  const hasSessionEnded = markSession();
  const [own] = await Promise.all([answer, turn]);
  if (hasSessionEnded()) throw 'error';
  return own;
}

const operation =
  (name: OperationName): Operation =>
  <Answer>(payload: RequestPayload = {}) => {
    const answer = request(endpoints[name].method, routeOf(name), withSigning(name, payload));
    return (payload.after ? inTurn(answer, payload.after) : answer) as Promise<Answer>;
  };

/** Every call to the operator's servers: `await API.getProfile<ApiResponseBody<UserRecord>>()`. */
export const API = Object.fromEntries(
  (Object.keys(endpoints) as OperationName[]).map(name => [name, operation(name)]),
) as Readonly<Record<OperationName, Operation>>;
