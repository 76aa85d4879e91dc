/*
 * Shows a form for rating how a ticket was handled, and thanks the visitor afterwards. Both
 * handlers begin with `opened`, which checks the signed link and finds the account, and both
 * answer with the same notice if that fails. The rating goes to the world's log; the ticket itself
 * stays as it is.
 */
import { html, page, pathOf, settings, type Account, type Feature, type PageCall } from '../../kit';
import { openSigned } from '../help/signedPage';
import { partnerPage, row } from '../payments/look';
import { ticketsOf } from './state';

const formPath = `${pathOf('URL_QRV_RATING')}/:time`;
const look = { name: 'Kelvo', colour: '#0397c9' };

/**
 * Falls back to an address made from `sub` without its plus sign when there is no e-mail or the
 * account's source is 'mobile'. The form and the signature check share this, so that they agree on
 * the address.
 */
const emailFor = ({ email, source, sub }: Pick<Account, 'email' | 'source' | 'sub'>) =>
  email && source !== 'mobile' ? email : `${sub.replace('+', '')}@${settings.PLACEHOLDER_MAIL_DOMAIN}`;

function opened(call: PageCall) {
  const form = openSigned(call, settings.RATING_QRV_KEY, visitor => ({
    email: emailFor(visitor),
    msisdn: visitor.phone,
    username: visitor.name,
  }));
  // Without a valid form the id to look for is undefined, which matches no account.
  const account = call.world.accounts.all.find(({ id }) => String(id) === form?.fields.userid);
  if (!form || !account) return undefined;
  // Takes Indonesian first, like the text pairs, so a pair can be spread into it. Any language
  // setting but 'en' gives Indonesian.
  const say = (id: string, en: string) => (account.language_setting === 'en' ? en : id);
  return { ...form, account, say };
}

/**
 * In Indonesian only, since no account is known whose language could be used.
 */
const invalid = () => page('Kelvo', html`<p>Tautan ini gak berlaku. Buka lagi dari aplikasi Kelvo, ya.</p>`);

export const ratingPages: Feature['pages'] = {
  [formPath](call) {
    const form = opened(call);
    if (!form) return invalid();
    const { account, fields, say, visitor } = form;
    // May find nothing: a SIM request's ticket, for one, is not in this list. The page then shows
    // 'Your report' instead of the issue.
    const ticket = ticketsOf(account).find(({ id }) => String(id) === fields.ticketid);
    return partnerPage(
      look,
      html`<div class="card">
          <h2>${say('Gimana penanganannya?', 'How did we do?')}</h2>
          <p class="soft" style="margin: 0.5rem 0 1rem">
            ${ticket ? say(...ticket.issue) : say('Laporan kamu', 'Your report')}
          </p>
          <form method="post" class="pair">
            ${[1, 2, 3, 4, 5].map(stars => html`<button name="stars" value="${stars}" style="min-width: 0; padding-inline: 0">${stars}★</button>`)}
          </form>
        </div>
        <div class="card">
          ${row(say('Nomor tiket', 'Ticket number'), fields.ticketid)} ${row(say('Nama', 'Name'), visitor.name)}
          ${row(say('Nomor', 'Number'), visitor.phone)} ${row('Email', emailFor(visitor))}
        </div>`,
    );
  },

  // The form has no action, so the browser posts to the address it was opened with, and the signed
  // query comes along to be checked again.
  [`POST ${formPath}`](call) {
    const form = opened(call);
    if (!form) return invalid();
    const { account, fields, say } = form;
    call.world.log(`${account.name} rated report ${fields.ticketid} with ${call.body.stars} of 5`);
    return partnerPage(
      look,
      html`<div class="card centred">
        <div class="sign paid">✓</div>
        <h2>${say('Makasih, ya!', 'Thank you!')}</h2>
        <p class="soft">${say('Nilaimu udah kami terima.', 'We have your rating.')}</p>
      </div>`,
    );
  },
};
