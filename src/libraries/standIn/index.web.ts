import type * as Phone from './index';

const page = globalThis as { kelvoSetup?: Record<string, unknown>; kelvo?: Record<string, object> };

export const standInSetting: typeof Phone.standInSetting = <T>(name: string) =>
  page.kelvoSetup?.[name] as T | undefined;

export const offerControls: typeof Phone.offerControls = (name, controls) => {
  page.kelvo = { ...page.kelvo, [name]: controls };
};

export const isDriven: typeof Phone.isDriven = () => page.kelvoSetup !== undefined;
