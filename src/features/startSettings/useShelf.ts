import { useLoad, type LoadOptions, type LoadState } from '@/components';
import { withRetries } from '@/features/catalogue/retries';
import { useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { loadLostSettingsOfPages } from './startSettings';

type Options = LoadOptions & { isOn: boolean };

/** What the operator has switched off is as good as empty, unless the switches were lost. */
export function useSwitchedLoad<Result>(step: Thunk<Result>, { isOn, enabled = true, ...options }: Options) {
  const isUnknown = useAppSelector(state => !isOn && state.setting.lostSettings.includes('switches'));
  const switches = useLoad(loadLostSettingsOfPages(), { enabled: isUnknown, hasContent: false });
  const load = useLoad(step, { ...options, enabled: isOn && enabled });
  if (!isUnknown) return { ...load, isEmpty: load.isEmpty || !isOn };
  return { ...load, isLoading: switches.isLoading, isLost: !switches.isLoading, reload: switches.reload };
}

/** A list of what is sold. */
export const useShelf = <Result>(step: Thunk<Result>, options: Options) => useSwitchedLoad(withRetries(step), options);

/** A page's lists, of which each notice asks for all that were lost. */
export function retriedTogether<Lists extends Record<string, LoadState>>(lists: Lists): Lists {
  const reload = () => Object.values(lists).forEach(list => list.isLost && list.reload());
  return Object.fromEntries(Object.entries(lists).map(([name, list]) => [name, { ...list, reload }])) as Lists;
}
