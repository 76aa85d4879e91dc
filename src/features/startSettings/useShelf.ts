import { useEffect, useEffectEvent } from 'react';
import { useHasFocus, useLoad, withRetries, type LoadOptions, type LoadState } from '@/components';
import { AppGoBack } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';
import type { StartSetting } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { loadLostSettingsOfPages } from './startSettings';

/** For a page that cannot do without these: nothing, or the load that asks once more for what was lost of them. */
export function useLostSettings(names: StartSetting[]): LoadState | undefined {
  const isLost = useAppSelector(({ setting }) => setting.lostSettings.some(name => names.includes(name)));
  const load = useLoad(loadLostSettingsOfPages(), { enabled: isLost });
  return isLost ? { isLoading: load.isRunning, isLost: !load.isRunning, reload: load.reload } : undefined;
}

/** Closes a page that is switched off, as soon as that is known and it is in view. Answers as `useLostSettings`. */
export function useSwitchedPage(isOn: boolean) {
  const lost = useLostSettings(isOn ? [] : ['switches']);
  const closeIfOff = useEffectEvent(() => isOn || AppGoBack());
  const isKnown = useHasFocus() && !lost;
  useEffect(() => {
    if (isKnown) closeIfOff();
  }, [isKnown]);
  return lost;
}

type Options = LoadOptions & { isOn: boolean };

/** What the operator has switched off is as good as empty, unless the switches were lost. */
export function useSwitchedLoad<Result>(step: Thunk<Result>, { isOn, enabled = true, ...options }: Options) {
  const lost = useLostSettings(isOn ? [] : ['switches']);
  const load = useLoad(step, { ...options, enabled: isOn && enabled });
  return { ...load, isEmpty: load.isEmpty || !(isOn || lost), ...lost };
}

/** A list of what is sold. */
export const useShelf = <Result>(step: Thunk<Result>, options: Options) => useSwitchedLoad(withRetries(step), options);

/** A page's lists, of which each notice asks for all that were lost. */
export function retriedTogether<Lists extends Record<string, LoadState>>(lists: Lists): Lists {
  const reload = () => Object.values(lists).forEach(list => list.isLost && list.reload());
  return Object.fromEntries(Object.entries(lists).map(([name, list]) => [name, { ...list, reload }])) as Lists;
}
