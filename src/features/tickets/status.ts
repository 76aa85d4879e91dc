import { Color, Theme } from '@/components';
import type { TextKey } from '@/languages/types';

export type TicketStatus = { text: TextKey; color: string };

const statuses = new Map<string | undefined, TicketStatus>([
  ['closed', { text: 'ticket.status.closed', color: Color.limeGreen100 }],
  ['in_progress', { text: 'ticket.status.inProgress', color: Color.sunnyYellow100 }],
  ['cancel', { text: 'ticket.status.canceled', color: Color.red }],
  ['completed', { text: 'ticket.status.completed', color: Color.limeGreen100 }],
]);

export const filterStatus = (displayStatus?: string): TicketStatus =>
  statuses.get(displayStatus) ?? { text: 'ticket.status.noStatus', color: Theme.dark };
