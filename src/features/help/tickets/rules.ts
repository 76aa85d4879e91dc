/*
 * Picks the one action a ticket offers and builds what a live chat is told when it opens about
 * that ticket. Both functions only read what they are given and branch on isChangeSim: a SIM
 * ticket is judged and described by its SIM request, another ticket by its own status and
 * transaction.
 */
import type { LiveChatHandoff } from '@/features/chat/liveChatActions';
import type { TicketRecord } from '@/store/slices/ticket';
import type { TransactionRecord } from '@/store/slices/transaction';
import {
  STATUS_ON_DELIVERY,
  STATUS_READY_TO_PICKUP,
  STATUS_TICKET_IN_REVIEW,
  STATUS_TICKET_REJECTED,
} from '@/utils/constants';

export type TicketAction = 'askMiora' | 'checkRequest' | 'followUp' | 'rate';

type Shown = Pick<TicketRecord, 'isChangeSim' | 'displayStatus' | 'isShouldOverrideTicketStatus'>;

/** The one button under a ticket. A ticket about a SIM card follows the state of the SIM request. */
export function actionFor(ticket: Shown, simStatus: number | string): TicketAction | undefined {
  const { displayStatus, isChangeSim } = ticket;
  if (isChangeSim) {
    // Number() lets a status that comes as text match too, so '6' counts like 6.
    const isCardOnItsWay = [STATUS_ON_DELIVERY, STATUS_READY_TO_PICKUP].includes(Number(simStatus));
    if (displayStatus === 'cancel' || isCardOnItsWay) return 'askMiora';
    return ticket.isShouldOverrideTicketStatus || displayStatus !== 'closed' ? 'checkRequest' : 'rate';
  }
  if (displayStatus === 'in_progress') return 'followUp';
  // An empty or unlisted status gets no button.
  return ['cancel', 'completed', 'closed'].includes(displayStatus) ? 'rate' : undefined;
}

/**
 * Has the same keys as detailsOf, so the payload keeps its shape without a transaction.
 */
const noTransaction = {
  transactionId: '',
  transactionDate: '',
  transactionPrice: '',
  transactionIssue: '',
  transactionPlanName: '',
  transactionPlanType: '',
};

/**
 * Names and types keep the order of the items, so they match by position: 'Data 10GB' and 'Bonus
 * Night' give 'Data-10GB|Bonus-Night'.
 */
const detailsOf = ({ invoice, date, totalPrice, items }: TransactionRecord) => ({
  transactionId: invoice,
  transactionDate: date,
  transactionPrice: totalPrice,
  transactionIssue: 'transaksi-saya-bermasalah',
  transactionPlanName: items.map(({ title }) => title.replaceAll(' ', '-')).join('|'),
  transactionPlanType: items.map(({ planType }) => planType).join('|'),
});

export function chatAbout(ticket: TicketRecord, transaction: TransactionRecord | null): LiveChatHandoff {
  const page = 'TICKETDETAIL';
  const tiketId = ticket.id;
  if (!ticket.isChangeSim) {
    return { code: '2', payload: { tiketId, ...(transaction ? detailsOf(transaction) : noTransaction), page } };
  }
  const status = ticket.displayStatus === 'in_progress' ? STATUS_TICKET_IN_REVIEW : STATUS_TICKET_REJECTED;
  return { code: '13', payload: { tiketId, changeCardIssue: ticket.desc, changeCardStatus: String(status), page } };
}
