/*
 * Renders the same ticket once for each report state, then a loading card and the banner leading
 * to feedback.
 */
import { BannerFeedback } from '@/features/help/views/BannerFeedback';
import { CardProblemTicket } from '@/features/help/views/CardProblemTicket';
import { filterStatus } from '@/features/tickets/status';
import type { TicketRecord } from '@/store/slices/ticket';
import { Specimen } from '../Specimen';

/**
 * Its own displayStatus stays empty, because each card gets its state from the status prop
 * instead.
 */
const ticket: TicketRecord = {
  id: '3204118',
  date: '24 Desember 2026',
  time: '10:15',
  createdAt: '2026-12-24 10:15:00',
  displayStatus: '',
  categoryType: 'Kuota belum masuk setelah pembayaran lewat dompet digital',
  order: null,
  isChangeSim: false,
  isShouldOverrideTicketStatus: false,
};

/**
 * The last status is an empty string, which shows what filterStatus makes of a ticket with no
 * state. The statuses double as React keys and must stay distinct.
 */
export const Reports = () => (
  <>
    <Specimen title="A report in each state, and one on its way">
      {['in_progress', 'completed', 'closed', 'cancel', ''].map(displayStatus => (
        <CardProblemTicket key={displayStatus} data={ticket} status={filterStatus(displayStatus)} />
      ))}
      <CardProblemTicket isLoading />
    </Specimen>
    <Specimen title="The way to the feedback form">
      <BannerFeedback />
    </Specimen>
  </>
);
