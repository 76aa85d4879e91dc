import { withoutQuery } from '@/utils/addresses';
import { recordIn, summariseFailure } from '../failure';
import { inEveryBuild, quietly } from '../guards';
import type { Value } from '../params';
import { agent, isDynatraceEnable } from './agent';

/** A value that is absent is not reported. A list, because one step reports the same key twice. */
export type Values = (readonly [key: string, value: Value])[];

export interface PageAction {
  leaveAction(): void;
}

const SECRET_KEY = /token|password|secret|session|authorization|header|otp(?!_?setting)/i;

function withoutSecrets(key: string, value: unknown) {
  if (SECRET_KEY.test(key)) return undefined;
  // The query of a payment link is what opens it.
  return typeof value === 'string' && /^\w+:\/\//.test(value) ? withoutQuery(value) : value;
}

/** Screens hand over whole records, the profile among them; no token in one may reach the agent. */
export const json = (value: unknown): string | undefined =>
  value === null ? undefined : JSON.stringify(value, withoutSecrets);

/** For a value that its screen has already written as JSON. */
export function sifted(value: Value) {
  const record = typeof value === 'string' ? recordIn(value) : undefined;
  return record ? json(record) : value;
}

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
    if (!isDynatraceEnable) return undefined;
    let action: PageAction | undefined;
    void quietly(() => (action = enter(name, values)));
    return { leaveAction: inEveryBuild(() => action?.leaveAction()) };
  };

export const instant = <Args extends unknown[] = []>(
  name: string | ((...args: Args) => string),
  valuesOf?: (...args: Args) => Values,
) =>
  inEveryBuild((...args: Args) => {
    enter(typeof name === 'string' ? name : name(...args), valuesOf?.(...args) ?? [])?.leaveAction();
  });

export const instantWithJson = (name: string, key: string) => instant(name, (record: unknown) => [[key, json(record)]]);

function errorOf(error: unknown): [message: string, code: number] {
  const record = typeof error === 'string' ? (recordIn(error) ?? { message: error }) : error;
  const { message, code } = summariseFailure(record);
  return message ? [message, Number(code) || 400] : ['error server when submit number', 500];
}

export const failure = (name: string) =>
  inEveryBuild((error?: unknown) => {
    const action = enter(name, []);
    action?.reportError(...errorOf(error));
    action?.leaveAction();
  });
