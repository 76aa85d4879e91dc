/*
 * Pins down the limits of the ratings and the way two measured steps become a result, a finding
 * and a report. The first tests feed single values to the rating functions. The later ones start
 * from one good download and one slow upload and override single fields, so that each case differs
 * from the base only in what it is about.
 */
import type { MeasuredStep } from '@/libraries';
import { converage, downloadResult, getNetworkTechnology, kbpsToMbps, latencyResult, uploadResult } from './rating';
import { findingOf, problemsOf, reportOf, resultOf, type Finding } from './result';

// The strengths sit on or just below a threshold, because a threshold itself already lights its
// bar: on 4G -111 gives 1 bar and -110 gives 2. NaN counts as no strength, while 5G has no scale
// and gives -1 whatever the strength.
test.each([
  ['4G', [-111, -110, -102, -92, -85], [1, 2, 3, 4, 5]],
  ['3G', [-101, -100, -95, -90, -85], [1, 2, 3, 4, 5]],
  ['2G', [-101, -93, -91, -86, -85], [1, 2, 3, 4, 5]],
  ['4G', [undefined, null, NaN], [0, 0, 0]],
  ['5G', [-60, undefined], [-1, -1]],
])('on %s strengths of %j light %j bars', (technology, strengths, bars) => {
  expect(strengths.map(strength => converage(technology, strength))).toEqual(bars);
});

test('speeds are written and rated to the last bit', () => {
  // 128 / 1024 is exactly 0.125, a tie that toFixed rounds up to 0.13.
  expect([0, 128, 1536, 100_000].map(kbpsToMbps)).toEqual(['0.00', '0.13', '1.50', '97.66']);
  expect([1535, 1536].map(downloadResult)).toEqual([false, true]);
  expect([511, 512].map(uploadResult)).toEqual([false, true]);
  expect([100, 100.1].map(latencyResult)).toEqual([true, false]);
});

test('a radio technology is known by its name, or by the generation in it', () => {
  // The exact table is case-sensitive, so 'lte' stays as it is, while '4G+' is recognised by the
  // generation it contains.
  const names = ['LTE', 'HSPA+', 'EDGE', '4G+', 'NR', 'lte'];
  expect(names.map(getNetworkTechnology)).toEqual(['4G', '3G', '2G', '4G', 'NR', 'lte']);
});

const download: MeasuredStep = {
  success: true,
  thpDirection: 'DOWNLOAD',
  mShooterMinLatency: 20,
  mShooterMaxThp: 1536,
  mTechnoStart: 'LTE',
  mSignalStrengthEnd: -80,
  mShooterAddress: null,
  mOperatorNameEnd: 'SOLVARA',
};
/**
 * Spread from the download, so the operator and the technology agree and only direction, latency,
 * speed and address differ.
 */
const upload: MeasuredStep = {
  ...download,
  thpDirection: 'UPLOAD',
  mShooterMinLatency: 20.5,
  mShooterMaxThp: 100,
  mShooterAddress: 'Gambir',
};

test.each<[Partial<MeasuredStep> | undefined, Finding]>([
  [{}, 'measured'],
  [{ mOperatorNameEnd: null }, 'no-provider'],
  [{ mOperatorNameEnd: 'Another' }, 'other-operator'],
  [{ mTechnoStart: 'NR' }, 'measured'],
  [{ mTechnoStart: null }, 'measured'],
  [undefined, 'failed'],
])('a download step with %j is %s', (besides, finding) => {
  expect(findingOf({ download: besides && { ...download, ...besides }, upload })).toBe(finding);
});

test('the result rates both steps, and the server gets their bare values', () => {
  const result = resultOf({ download, upload });
  // -80 on 4G passes all four thresholds and gives 5 bars. The latency is (20 + 20.5) / 2 = 20.25,
  // rounded to 20.3.
  expect(result.summary.map(({ value }) => value)).toEqual([5, 1536, 100, 20.3]);
  expect([result.location, result.networkTechnology]).toEqual(['Gambir', '4G']);
  expect(problemsOf(result.summary, 'id')).toBe('Upload. ');
  // The result borrows the address of the upload, but the report reads only the download and sends
  // an empty text.
  expect(reportOf({ download, upload })).toMatchObject({ mShooterMinLatency: 20.3, mShooterAddress: '' });
});

test('nothing is said of a signal that was not measured', () => {
  // -120 is a measured strength worth 1 bar and is therefore named as a problem. The other two
  // cases end at 0 bars and drop out of the judgement.
  const weak = { ...download, mSignalStrengthEnd: -120 };
  const unknown = { ...download, mSignalStrengthEnd: null };
  const withoutScale = { ...download, mTechnoStart: 'NR' };
  const problems = [weak, unknown, withoutScale].map(step =>
    problemsOf(resultOf({ download: step, upload }).summary, 'id'),
  );
  expect(problems).toEqual(['Sinyal, Upload. ', 'Upload. ', 'Upload. ']);
  // With 0 bars all five colours are the same grey, so the set holds one entry.
  expect(new Set(resultOf({ download: unknown, upload }).signalColor).size).toBe(1);
});
