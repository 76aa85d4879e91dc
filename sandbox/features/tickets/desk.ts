/*
 * Shows the open tickets of all accounts as cards and handles their two buttons. A card's form
 * posts the account id and ticket id in its path, and the handler finds both again, ends the
 * ticket and returns to the desk page.
 */
import { html, nameOf, redirect, type Account, type Feature, type World } from '../../kit';
import { row } from '../payments/look';
import { endTicket, ticketsOf, type Ticket } from './state';

const ticketCard = (account: Account, { id, topic, issue }: Ticket) =>
  html`<form class="card" method="post" action="/desk/tickets/${account.id}/${id}">
    <p class="soft">${topic[1]} · ${nameOf(account)}</p>
    <h2>${issue[1]}</h2>
    ${row('Ticket', id)}
    <div class="pair">
      <button name="deed" value="solved">Solve</button>
      <button name="deed" value="cancelled" class="quiet">Drop</button>
    </div>
  </form>`;

export const problemCards = (world: World) =>
  world.accounts.all.flatMap(account =>
    ticketsOf(account)
      .filter(({ state }) => state === 'open')
      .map(ticket => ticketCard(account, ticket)),
  );

export const deskPages: Feature['pages'] = {
  'POST /desk/tickets/:account/:id'({ world, params, body }) {
    const account = world.accounts.all.find(({ id }) => String(id) === params.account);
    // Anything but 'solved' cancels. A stale card does no harm, because `endTicket` ignores
    // tickets that are no longer open.
    if (account) endTicket(account, Number(params.id), body.deed === 'solved' ? 'solved' : 'cancelled');
    return redirect('/desk');
  },
};
