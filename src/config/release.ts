/**
 * States the app's name, link scheme and version, with one code per platform.
 */
export const release = {
  name: 'Kelvo',
  scheme: 'kelvo',
  version: '1.51.0',
  versionCode: { android: '992', ios: '8' },
  stamp: '15/Dec/2023 | 19:00',
} as const;
