import values from '../../environments/local.json';

/** The values that the app and these servers share. */
export const settings = values;

export type SettingKey = keyof typeof settings;

/** Where on this server the address under a key lies: "/api" for `URL_API`. */
export const pathOf = (key: SettingKey) => settings[key].replace('{backend}', '');
