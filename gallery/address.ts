type Setting = 'page' | 'lang';

export const asked = (setting: Setting) => new URLSearchParams(location.search).get(setting);

/** Keeps a choice in the address, so that a reload shows the same again. */
export function remember(setting: Setting, value: string) {
  const address = new URL(location.href);
  address.searchParams.set(setting, value);
  history.replaceState(history.state, '', address);
}
