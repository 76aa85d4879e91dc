import { useLoad, type LoadOptions, type LoadState } from '@/components';
import { withRetries } from '@/features/catalogue/retries';
import { useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { loadLostSettingsOfPages } from './startSettings';

/** A list of what is sold. One that the operator has switched off is as good as empty, unless the switches were lost. */
export function useShelf<Result>(
  step: Thunk<Result>,
  { isOn, enabled = true, ...options }: LoadOptions & { isOn: boolean },
) {
  const isUnknown = useAppSelector(state => !isOn && state.setting.lostSettings.includes('switches'));
  const switches = useLoad(loadLostSettingsOfPages(), { enabled: isUnknown, hasContent: false });
  const load = useLoad(withRetries(step), { ...options, enabled: isOn && enabled });
  if (!isUnknown) return { ...load, isEmpty: load.isEmpty || !isOn };
  return { ...load, isLoading: switches.isLoading, isLost: !switches.isLoading, reload: switches.reload };
}

/** A page's lists, of which each notice asks for all that were lost. */
export function retriedTogether<Lists extends Record<string, LoadState>>(lists: Lists): Lists {
  const reload = () => Object.values(lists).forEach(list => list.isLost && list.reload());
  return Object.fromEntries(Object.entries(lists).map(([name, list]) => [name, { ...list, reload }])) as Lists;
}
