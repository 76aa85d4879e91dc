/*
 * Shows the SIM replacement requests that await a decision and passes the decision on to review. A
 * request appears here only while its status is in review, and the POST handler checks that again
 * before it changes anything.
 */
import { html, nameOf, redirect, type Account, type Feature, type World } from '../../kit';
import { row } from '../payments/look';
import { review, simRequestOf, Status, ticketNumberOf } from './state';

const isInReview = (account: Account) => simRequestOf(account).status === Status.inReview;

function ticketCard(account: Account) {
  // The papers can be null by type, and the card then leaves out their three rows.
  const { papers } = simRequestOf(account);
  return html`<form class="card" method="post" action="/desk/sim/${account.phone}">
    <p class="soft">SIM replacement · ${nameOf(account)}</p>
    <p class="amount">${ticketNumberOf(account)}</p>
    ${papers ? [row('Reason', papers.reason), row('NIK', `…${papers.nikEnd}`), row('Photos', papers.photos)] : ''}
    <div class="pair">
      <button name="deed" value="approve">Approve</button>
      <button name="deed" value="reject" class="quiet">Reject</button>
    </div>
  </form>`;
}

export const simTicketCards = (world: World) => world.accounts.all.filter(isInReview).map(ticketCard);

/**
 * The one reason for rejection, in the account's language; anything but 'en' gets Indonesian.
 */
const blurred = (account: Account) =>
  account.language_setting === 'en'
    ? "The photo of your KTP is blurred, so we couldn't read the NIK. Please send a sharper one."
    : 'Foto KTP kamu buram, jadi NIK-nya gak terbaca. Kirim ulang foto yang lebih jelas, ya.';

export const deskPages: Feature['pages'] = {
  'POST /desk/sim/:phone'({ world, params, body }) {
    const account = world.accounts.all.find(({ phone }) => phone === params.phone);
    // An undefined comment means approval, so a deed other than 'approve' rejects. The status
    // check makes a second press of a button do nothing.
    if (account && isInReview(account)) review(account, body.deed === 'approve' ? undefined : blurred(account));
    return redirect('/desk');
  },
};
