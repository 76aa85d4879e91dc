import type { App } from './App';

/** A phone on the operator's mobile line. */
export const mobileLine = {
  connection: { type: 'cellular', cellularGeneration: '4g', carrier: 'KELVO' },
  networkMeter: { values: { mSignalStrengthEnd: -95 } },
};

export const meterAllowed = { ...mobileLine, permissions: { location: 'granted', phone: 'granted' } };

/** On the speed test's page: as after an earlier visit, so that a check starts at once. */
export async function allowMeter(app: App) {
  await app.call('storage.setNetworkMonitorStatusToLocalStorage', 'true');
  await app.call('networkMeter.enableSdk', true);
}
