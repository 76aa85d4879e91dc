import type { TextKey } from '@/languages/types';
import type { MeasuredStep } from '@/libraries';
import {
  converage,
  downloadResult,
  getNetworkTechnology,
  getSignalColor,
  getSignalName,
  latencyResult,
  signalResult,
  uploadResult,
  validateCarrierName,
} from './rating';

export interface SpeedTestCheck {
  name: { id: string; en: string };
  isGood: boolean;
  message: TextKey;
  /** Bars, kilobits per second, or milliseconds. */
  value: number;
}

export interface SpeedTestResult {
  /** Signal, download, upload and latency, in this order. */
  summary: SpeedTestCheck[];
  signalColor: string[];
  signalTitle: TextKey;
  networkTechnology: string;
  location: string;
}

export interface MeasuredSteps {
  download: MeasuredStep;
  upload: MeasuredStep;
}

const check = (
  name: SpeedTestCheck['name'],
  [good, bad]: [good: TextKey, bad: TextKey],
  value: number,
  isGood: boolean,
): SpeedTestCheck => ({ name, value, isGood, message: isGood ? good : bad });

const same = (name: string) => ({ id: name, en: name });

function meanLatency({ download, upload }: MeasuredSteps) {
  const mean = ((download.mShooterMinLatency ?? 0) + (upload.mShooterMinLatency ?? 0)) / 2;
  return Number(mean.toFixed(1));
}

export function resultOf(steps: MeasuredSteps): SpeedTestResult {
  const { download, upload } = steps;
  const networkTechnology = getNetworkTechnology(download.mTechnoStart ?? '');
  // Phones tell no strength for 5G, so a technology without a scale counts as one without a strength.
  const bars = Math.max(0, converage(networkTechnology, download.mSignalStrengthEnd));
  const [down, up, latency] = [download.mShooterMaxThp ?? 0, upload.mShooterMaxThp ?? 0, meanLatency(steps)];
  return {
    summary: [
      check({ id: 'Sinyal', en: 'Signal' }, ['speedTest.signalGood', 'speedTest.signalBad'], bars, signalResult(bars)),
      check(same('Download'), ['speedTest.downloadGood', 'speedTest.downloadBad'], down, downloadResult(down)),
      check(same('Upload'), ['speedTest.uploadGood', 'speedTest.uploadBad'], up, uploadResult(up)),
      check(same('Latency'), ['speedTest.latencyGood', 'speedTest.latencyBad'], latency, latencyResult(latency)),
    ],
    signalColor: getSignalColor(bars),
    signalTitle: getSignalName(bars),
    networkTechnology,
    location: download.mShooterAddress ?? upload.mShooterAddress ?? '-',
  };
}

export type Finding = 'failed' | 'no-provider' | 'other-operator' | 'measured';

export function findingOf({ download, upload }: Partial<MeasuredSteps>): Finding {
  if (!download || !upload) return 'failed';
  if (!download.mOperatorNameEnd) return 'no-provider';
  return validateCarrierName(download.mOperatorNameEnd) ? 'measured' : 'other-operator';
}

/** What the server keeps: the measured values, not their ratings. */
export const reportOf = (steps: MeasuredSteps) => ({
  mShooterMinLatency: meanLatency(steps),
  mTechnoStart: steps.download.mTechnoStart ?? '',
  mSignalStrengthEnd: steps.download.mSignalStrengthEnd ?? 0,
  mShooterMaxThpDow: steps.download.mShooterMaxThp ?? 0,
  mShooterMaxThpUpl: steps.upload.mShooterMaxThp ?? 0,
  mShooterAddress: steps.download.mShooterAddress ?? '',
  mOperatorNameEnd: steps.download.mOperatorNameEnd ?? '',
});

/** What the conclusion and the messages speak of. A signal of which nothing is known is left out. */
export const judgedChecks = ([signal, ...others]: SpeedTestCheck[]) => (signal?.value ? [signal, ...others] : others);

/** "Sinyal, Upload. ", or nothing when all is well. */
export function problemsOf(summary: SpeedTestCheck[], language: 'id' | 'en') {
  const names = judgedChecks(summary).filter(({ isGood }) => !isGood);
  return names.length > 0 ? `${names.map(({ name }) => name[language]).join(', ')}. ` : '';
}
