import { html, page, pathOf, settings, type Account, type Feature, type PageCall } from '../../kit';
import { openSigned } from '../help/signedPage';
import { ticketsOf } from './state';

const formPath = `${pathOf('URL_QRV_RATING')}/:time`;

const emailFor = ({ email, source, sub }: Pick<Account, 'email' | 'source' | 'sub'>) =>
  email && source !== 'mobile' ? email : `${sub.replace('+', '')}@${settings.PLACEHOLDER_MAIL_DOMAIN}`;

function opened(call: PageCall) {
  const form = openSigned(call, settings.RATING_QRV_KEY, visitor => ({
    email: emailFor(visitor),
    msisdn: visitor.phone,
    username: visitor.name,
  }));
  const account = call.world.accounts.all.find(({ id }) => String(id) === form?.fields.userid);
  return form && account ? { ...form, account } : undefined;
}

const wordsFor =
  (account?: Account) =>
  (id: string, en: string): string =>
    account?.language_setting === 'en' ? en : id;

const invalid = () => page('Kelvo', html`<p>Tautan ini gak berlaku. Buka lagi dari aplikasi Kelvo, ya.</p>`);

export const ratingPages: Feature['pages'] = {
  [formPath](call) {
    const form = opened(call);
    if (!form) return invalid();
    const say = wordsFor(form.account);
    const ticket = ticketsOf(form.account).find(({ id }) => String(id) === form.fields.ticketid);
    return page(
      say('Gimana penanganannya?', 'How did we do?'),
      html`<p>
          ${say('Hai', 'Hi')} ${form.visitor.name}, ${say('laporan nomor', 'this is about report')}
          <b>${form.fields.ticketid}</b>${ticket ? html`: ${say(...ticket.issue)}` : ''}.
        </p>
        <form method="post">
          ${[5, 4, 3, 2, 1].map(stars => html`<button name="stars" value="${stars}">${'★'.repeat(stars)}</button>`)}
        </form>`,
    );
  },

  [`POST ${formPath}`](call) {
    const form = opened(call);
    if (!form) return invalid();
    const say = wordsFor(form.account);
    call.world.log(`${form.account.name} rated report ${form.fields.ticketid} with ${call.body.stars} of 5`);
    return page(
      say('Makasih, ya!', 'Thank you!'),
      html`<p>${say('Nilaimu udah kami terima.', 'We have your rating.')}</p>`,
    );
  },
};
