import type { ProfileState } from '@/store/slices/profile';
import type { AppDispatch } from '@/store/types';
import type { LinkParams } from '@/utils/links';

export type LinkPage = 'ONBOARDING' | 'DASHBOARDIJOIN' | 'DASHBOARD' | 'NOTIFICATION';

/** What a tapped inbox entry says of itself. */
export type InboxEntryState = {
  title?: string;
  desc?: string;
  date?: string;
  hasRead?: number | boolean;
  notifId?: string | number;
};

export type DeeplinkOption = { page?: LinkPage; isInbox?: boolean; state?: InboxEntryState };

/** What a branch is given. The profile is the one of the moment at which the link was taken. */
export type LinkRun = {
  /** Out of its wrapper, where it came in one. */
  link: string;
  params: Partial<LinkParams>;
  option: DeeplinkOption;
  profile: ProfileState;
  hasSession: boolean;
  /** For all that a branch waits for: once the user has gone on to another page, nothing that follows happens. */
  dispatch: AppDispatch;
};

export type LinkStep = (run: LinkRun) => unknown;

export type LinkBranch = { pages: LinkPage[]; open: LinkStep };
