import { routeOf } from './address';
import { request } from './ApiRequest';
import { endpoints, type OperationName } from './endpoints';
import { withSigning } from './signedOperations';
import type { Operation, RequestPayload } from './types';

const operation =
  (name: OperationName): Operation =>
  <Answer>(payload?: RequestPayload) =>
    request(endpoints[name].method, routeOf(name), withSigning(name, payload ?? {})) as Promise<Answer>;

/** Every call to the operator's servers: `await API.getProfile<ApiResponseBody<UserRecord>>()`. */
export const API = Object.fromEntries(
  (Object.keys(endpoints) as OperationName[]).map(name => [name, operation(name)]),
) as Readonly<Record<OperationName, Operation>>;
