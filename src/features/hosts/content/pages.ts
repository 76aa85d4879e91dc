import type { SettingPage, SettingSection } from '@/store/slices/dashboard';
import type { RootState } from '@/store/types';

export const selectPage = (state: RootState, prefix: string) =>
  state.dashboard.setting.find(page => page.pagePrefix === prefix);

/** A placeholder page has no sections. */
export const sectionOf = (page: SettingPage | undefined, prefix: string): SettingSection | undefined =>
  page?.sections?.find(section => section.sectionPrefix === prefix);
