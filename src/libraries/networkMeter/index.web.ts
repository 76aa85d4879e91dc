// Measures as on a phone. A journey can lay values over both steps or one, and answer in place of any operation:
// `{ values: { mSignalStrengthEnd: -80 }, UPLOAD: { success: false }, answers: { enableSdk: { success: false } } }`.
// An answer "fails" rejects.
import { offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';
import { createNetworkMeter } from './meter';
import type { Direction, MeasuredStep, NetworkMeter } from './types';

type Setting = Partial<Record<Direction | 'values', Partial<MeasuredStep>>> & {
  address?: string | null;
  answers?: Partial<Record<keyof NetworkMeter, unknown>>;
};

let setting: Setting = { address: 'Gambir, Jakarta Pusat', ...standInSetting<Setting>('networkMeter') };
const calls: unknown[][] = [];

const meter = createNetworkMeter(async () => setting.address ?? null);

function answered(name: keyof NetworkMeter) {
  const operation = meter[name] as (...args: unknown[]) => unknown;
  return async (...args: unknown[]) => {
    calls.push([name, ...args]);
    const answer = setting.answers?.[name];
    if (answer === 'fails') throw new Error(`${name} fails`);
    return answer ?? operation(...args);
  };
}

const operations = Object.keys(meter) as (keyof NetworkMeter)[];

export const networkMeter: typeof Phone.networkMeter = {
  ...(Object.fromEntries(operations.map(name => [name, answered(name)])) as unknown as NetworkMeter),
  listen: listener =>
    meter.listen({
      ...listener,
      onStepFinished: step => listener.onStepFinished?.({ ...step, ...setting.values, ...setting[step.thpDirection] }),
    }),
};

offerControls('networkMeter', {
  ...networkMeter,
  calls: () => calls,
  set(change: Setting) {
    setting = { ...setting, ...change };
  },
});
