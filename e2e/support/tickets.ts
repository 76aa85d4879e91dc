import { demoNumbers } from '../../sandbox/kit';
import type { App } from './App';

export const demoTickets = { withPurchase: 3204118, alone: 3198540, solved: 3120877 };

/** Selects a ticket of the list, as a tap on it would: by its number, or the one of the SIM request. */
export async function selectTicket(app: App, wanted: number | 'simRequest') {
  await app.dispatch('getTicketList', { headers: { msisdn: demoNumbers.active } });
  const { open, closed } = (await app.state()).ticket.list;
  const isWanted = wanted === 'simRequest' ? 'isChangeSim' : 'id';
  const ticket = [...open, ...closed].find(each => each[isWanted] === (wanted === 'simRequest' || String(wanted)));
  if (!ticket) throw new Error(`No ticket ${wanted}`);
  await app.dispatch('setTicketDetail', ticket);
}
