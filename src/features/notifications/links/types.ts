import type { ProfileState } from '@/store/slices/profile';
import type { LinkParams } from '@/utils/links';

export type LinkPage = 'ONBOARDING' | 'DASHBOARDIJOIN' | 'DASHBOARD' | 'NOTIFICATION';

export type DeeplinkOption = { page?: LinkPage };

/** What a branch is given. The profile is the one of the moment at which the link was taken. */
export type LinkRun = {
  /** Out of its wrapper, where it came in one. */
  link: string;
  params: Partial<LinkParams>;
  option: DeeplinkOption;
  profile: ProfileState;
  hasSession: boolean;
};

export type LinkBranch = { pages: LinkPage[]; open: (run: LinkRun) => unknown };
