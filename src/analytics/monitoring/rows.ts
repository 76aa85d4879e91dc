import { summariseFailure } from '../failure';
import { inProduction, isProduction, quietly } from '../guards';
import type { Value } from '../params';
import { agent } from './agent';

/** A value that is absent is not reported. A list, because one step reports the same key twice. */
export type Values = (readonly [key: string, value: Value])[];

export interface PageAction {
  leaveAction(): void;
}

const SECRET_KEY = /token|password|secret/i;

/** Screens hand over whole records, the profile among them; no token in one may reach the agent. */
export const json = (value: unknown): string | undefined =>
  value === null ? undefined : JSON.stringify(value, (key, inner) => (SECRET_KEY.test(key) ? undefined : inner));

function enter(name: string, values: Values) {
  const action = agent()?.enterAction(name);
  for (const [key, value] of values) {
    if (value !== undefined && value !== null) action?.reportStringValue(key, String(value));
  }
  return action;
}

/** Stays open until its screen leaves it. */
export const page =
  (name: string, values: Values = []) =>
  (): PageAction | undefined => {
    if (!isProduction()) return undefined;
    let action: PageAction | undefined;
    void quietly(() => (action = enter(name, values)));
    return { leaveAction: inProduction(() => action?.leaveAction()) };
  };

export const instant = <Args extends unknown[] = []>(
  name: string | ((...args: Args) => string),
  valuesOf?: (...args: Args) => Values,
) =>
  inProduction((...args: Args) => {
    enter(typeof name === 'string' ? name : name(...args), valuesOf?.(...args) ?? [])?.leaveAction();
  });

export const instantWithJson = (name: string, key: string) => instant(name, (record: unknown) => [[key, json(record)]]);

function errorOf(error: unknown): [message: string, code: number] {
  const { message, code } = summariseFailure(error);
  if (message) return [message, Number(code) || 400];
  return typeof error === 'string' && error ? [error, 400] : ['error server when submit number', 500];
}

export const failure = (name: string) =>
  inProduction((error?: unknown) => {
    const action = enter(name, []);
    action?.reportError(...errorOf(error));
    action?.leaveAction();
  });
