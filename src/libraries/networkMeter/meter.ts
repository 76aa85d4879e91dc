import { getConnection } from '../connection';
import { requestAndroidPermission } from '../permissions';
import { measureLatency, measureThroughput } from './transfers';
import type { Direction, MeasuredStep, MeterEvents, MeterListener, NetworkMeter } from './types';

const VERSION = '1';
const ADDRESS_TIMEOUT = 8000;

const nothingAfter = (milliseconds: number) =>
  new Promise<null>(resolve => setTimeout(() => resolve(null), milliseconds));

/** The app's own measurement. It keeps nothing, reports to nobody and does not run in the background. */
export function createNetworkMeter(findAddress: () => Promise<string | null>): NetworkMeter {
  const service = { connected: false, enabled: false };
  const settings = { server: '', recordsPlace: false };
  const listeners = new Set<MeterListener>();
  let latestRun = new AbortController();

  function emit<Name extends keyof MeterEvents>(name: Name, payload: MeterEvents[Name]) {
    for (const listener of [...listeners]) listener[name]?.(payload);
  }

  async function measure(direction: Direction, signal: AbortSignal): Promise<MeasuredStep> {
    const line = { server: settings.server, signal };
    const place = settings.recordsPlace
      ? Promise.race([findAddress().catch(() => null), nothingAfter(ADDRESS_TIMEOUT)])
      : null;
    try {
      const before = await getConnection();
      const latency = await measureLatency(line);
      const throughput = await measureThroughput(direction, line, percent =>
        emit('onShooterTransferProgress', { status: 'running', percent }),
      );
      const after = await getConnection();
      return {
        success: true,
        thpDirection: direction,
        mShooterMinLatency: latency,
        mShooterMaxThp: throughput,
        mTechnoStart: before.details.cellularGeneration?.toUpperCase(),
        mShooterAddress: await place,
        mOperatorNameEnd: after.details.carrier || null,
      };
    } catch (failure) {
      console.log('[networkMeter]', String(failure));
      return { success: false, thpDirection: direction };
    }
  }

  async function run(signal: AbortSignal) {
    let success = true;
    for (const direction of ['DOWNLOAD', 'UPLOAD'] as const) {
      const step = await measure(direction, signal);
      if (signal.aborted) return;
      emit('onShooterTransferProgress', { status: 'completed', percent: 100 });
      emit('onStepFinished', step);
      success = step.success;
      if (!success) break;
    }
    emit('onOcmFinished', { success });
  }

  return {
    isSdkConnected: async () => ({ connected: service.connected }),
    isSdkEnabled: async () => ({ ...service }),
    async startSDK() {
      service.connected = true;
      return { isConnected: true };
    },
    async enableSdk(isOn) {
      const success =
        !isOn ||
        ((await requestAndroidPermission('ACCESS_FINE_LOCATION')) &&
          (await requestAndroidPermission('READ_PHONE_STATE')));
      // Without the permissions nothing runs, whatever has been started.
      const isRunning = isOn && success;
      Object.assign(service, { enabled: isRunning, connected: isRunning });
      return { success };
    },
    // The app itself sends the result that the user wants to report.
    async setReportDataEnabled() {},
    async setLocationEnabledByServiceMode(_service, _mode, isOn) {
      settings.recordsPlace = isOn;
    },
    async setLocationEnabled(isOn) {
      settings.recordsPlace = isOn;
    },
    async updateConfiguration(server) {
      settings.server = server;
    },
    getAgentVersion: async () => VERSION,
    async getOnClickOcm() {
      latestRun.abort();
      latestRun = new AbortController();
      if (listeners.size > 0) void run(latestRun.signal);
    },
    listen(listener) {
      listeners.add(listener);
      return {
        remove() {
          listeners.delete(listener);
          if (listeners.size === 0) latestRun.abort();
        },
      };
    },
  };
}
