import values from '@environment';
import { localBackendOrigin } from '@/libraries/localBackend';
import { standInSetting } from '@/libraries/standIn';

export type BuildKey = keyof typeof values;

const chosen = { ...values, ...standInSetting<Partial<typeof values>>('build') };
const backend = localBackendOrigin();

/** The named values of the environment that this build was made for. */
export const build = Object.fromEntries(
  Object.entries(chosen).map(([name, value]) => [name, value.replace('{backend}', backend)]),
) as Readonly<Record<BuildKey, string>>;
