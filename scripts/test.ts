import fs from 'node:fs';
import { buildPages, runJourneys } from './journeys';
import { run } from './lib/commands';

interface Count {
  passed: number;
  failed: number;
}

const checks = { types: 'types', lint: 'lint', 'layers and circles': 'layers', formatting: 'format:check' };

async function check([label, script]: [string, string]): Promise<Count> {
  const { ok, output } = await run('npm', ['run', '--silent', script]);
  console.log(ok ? `✓ ${label}` : `✗ ${label}\n${output}`);
  return { passed: Number(ok), failed: Number(!ok) };
}

/** A runner that broke down counts as a failure, also when its report shows none. */
async function counted<Report>(
  reportFile: string,
  start: () => Promise<{ ok: boolean }>,
  read: (report: Report) => Count,
): Promise<Count> {
  fs.rmSync(reportFile, { force: true });
  const { ok } = await start().catch(error => {
    console.error(error.message);
    return { ok: false };
  });
  const count = fs.existsSync(reportFile)
    ? read(JSON.parse(fs.readFileSync(reportFile, 'utf8')))
    : { passed: 0, failed: 0 };
  return { ...count, failed: Math.max(count.failed, Number(!ok)) };
}

export async function main() {
  fs.mkdirSync('.cache', { recursive: true });
  // The journeys build what failed here once more, and then say why.
  const pages = buildPages().catch(() => {});
  const counts = await Promise.all(Object.entries(checks).map(check));
  await pages;
  counts.push(
    await counted<{ numPassedTests: number; numFailedTests: number }>(
      '.cache/tests.json',
      () => run('jest', ['--json', '--outputFile', '.cache/tests.json'], { show: true }),
      report => ({ passed: report.numPassedTests, failed: report.numFailedTests }),
    ),
    await counted<{ stats: Record<'expected' | 'flaky' | 'unexpected', number> }>(
      '.cache/journeys.json',
      // Of a thousand journeys one may trip over the machine. It is listed as "flaky" at the end, to be looked into.
      () => runJourneys(['--retries', '1']),
      ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
    ),
  );

  const total = (field: keyof Count) => counts.reduce((sum, count) => sum + count[field], 0);
  console.log(`\n${total('passed')} passed, ${total('failed')} failed`);
  process.exitCode = total('failed') > 0 ? 1 : 0;
}
