import { createContext, use } from 'react';
import { doNothing } from '@/store/shapes';
import type { InboxEntryState } from '../links/types';

interface Inbox {
  /** Runs the entry's link, if it has one. */
  handleNavigation: (url: string | undefined, state: InboxEntryState) => void;
}

export const NotificationContext = createContext<Inbox>({ handleNavigation: doNothing });

export const useInbox = () => use(NotificationContext);
