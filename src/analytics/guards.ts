import { CONST } from '@/config/CONST';
import { failureText } from './failure';

export const isProduction = () => CONST.activeConfig === 'prod';

/** Runs at once and never fails: no report is worth disturbing the app for. */
export async function quietly(report: () => unknown, label = 'Report failed') {
  try {
    await report();
  } catch (error) {
    console.log(label, failureText(error));
  }
}

export const inEveryBuild =
  <Args extends unknown[]>(report: (...args: Args) => unknown) =>
  (...args: Args): void =>
    void quietly(() => report(...args));

export const inProduction = <Args extends unknown[]>(report: (...args: Args) => unknown) =>
  inEveryBuild((...args: Args) => isProduction() && report(...args));

/** A service is connected at its first use. One that cannot be loaded counts as absent for the rest of the run. */
export function onFirstUse<Service>(connect: () => Service | undefined) {
  let isTried = false;
  let service: Service | undefined;
  return () => {
    if (!isTried) {
      isTried = true;
      void quietly(() => (service = connect()), 'Reporting service unavailable');
    }
    return service;
  };
}
