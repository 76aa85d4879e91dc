/*
 * Turns raw network measurements into what can be shown to a reader: pass or fail verdicts, a
 * count of signal bars, and the colours and text keys for that count. A radio name is first
 * reduced to a generation, whose thresholds then give the bars, and the bars in turn index the
 * colour and name tables. The functions keep no state, so they can be called in any order.
 */
import { Color } from '@/components';
import type { TextKey } from '@/languages/types';

const GOOD_DOWNLOAD = 1536;
const GOOD_UPLOAD = 512;
const GOOD_LATENCY = 100;

export const kbpsToMbps = (throughput: number) => (throughput / 1024).toFixed(2);
export const downloadResult = (throughput: number) => throughput >= GOOD_DOWNLOAD;
export const uploadResult = (throughput: number) => throughput >= GOOD_UPLOAD;
export const latencyResult = (milliseconds: number) => milliseconds <= GOOD_LATENCY;
export const signalResult = (bars: number) => bars > 2;

/** The strengths in dBm from which a second, third, fourth and fifth bar is lit. */
const thresholds = new Map([
  ['2G', [-100, -92, -90, -85]],
  ['3G', [-100, -95, -90, -85]],
  ['4G', [-110, -102, -92, -85]],
]);

/** 1 to 5 bars, 0 without a measured strength, -1 for a technology that has no scale. */
export function converage(technology: string, strength?: number | null) {
  const scale = thresholds.get(technology);
  if (!scale) return -1;
  if (typeof strength !== 'number' || Number.isNaN(strength)) return 0;
  // The first bar needs no threshold: 4G at -95 passes -110 and -102 but not -92, which gives 1 +
  // 2 = 3 bars.
  return 1 + scale.filter(threshold => strength >= threshold).length;
}

/**
 * Indexed by the total number of bars, so the lit bars share one colour: 2 bars give two of
 * freshOrange100 and three greys.
 */
const litColors = [
  Color.grey25,
  Color.freshOrange125,
  Color.freshOrange100,
  Color.limeGreen100,
  Color.limeGreen100,
  Color.skyBlue100,
];

export const getSignalColor = (bars: number) =>
  [1, 2, 3, 4, 5].map(bar => (bar <= bars && litColors[bars]) || Color.grey25);

const levels: TextKey[] = [
  'speedTest.0bar',
  'speedTest.1bar',
  'speedTest.2bar',
  'speedTest.3bar',
  'speedTest.4bar',
  'speedTest.5bar',
];

/**
 * A count outside the table, such as -1, falls back to the name for 0 bars.
 */
export const getSignalName = (bars: number): TextKey => levels[bars] ?? levels[0];

const technologies: Record<string, string[]> = {
  '4G': ['LTE', 'LTE-A'],
  '3G': ['UMTS', 'HSDPA', 'HSUPA', 'HSPA', 'EHRPD', 'HSPA+', 'TD-SCDMA', 'Dual Carrier'],
  '2G': ['GPRS', 'EDGE', 'IDEN'],
};

export function getNetworkTechnology(name: string) {
  const generations = Object.keys(technologies);
  const known = generations.find(generation => technologies[generation].includes(name));
  // Exact names win over a generation inside the name, so '4G+' becomes '4G', and an unmatched
  // 'NR' is returned unchanged.
  return known ?? ['4G', '3G', '2G'].find(generation => name.includes(generation)) ?? name;
}

export const validateCarrierName = (name?: string | null) =>
  ['kelvo', 'slva', 'solvara'].some(brand => Boolean(name?.toLowerCase().includes(brand)));
