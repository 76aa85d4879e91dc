/*
 * Draws the page that stands in for a social provider, where the user picks who to be. The state
 * in the query finds the attempt that startAttempt filed. Each choice drawn is stored in that
 * attempt under a fresh code, and its link carries the code and the state to the app's callback,
 * where finishAttempt looks the person up again. Nothing is signed in here, and cancelling sends
 * an error by the same route.
 */
import { html, page, pathOf, settings, type Account, type PageCall } from '../../kit';
import { identityOf, issue, type Attempt, type Identity } from './state';

/**
 * startAttempt puts the origin before this path and the identity feature registers the page under
 * it, so both must use this one constant.
 */
export const loginPagePath = `${pathOf('URL_CIAM')}/sign-in`;

/**
 * Known accounts beyond this number are folded away under "more".
 */
const SHOWN_AT_FIRST = 3;

/**
 * Only the Indonesian set has the texts for an ended session: they are shown when no attempt is
 * found, and the language is known only from the attempt.
 */
const words = {
  id: {
    title: 'Pilih akun',
    lead: 'buat lanjut ke Kelvo',
    standIn: (provider: string) => `Pengganti lokal untuk ${provider}`,
    more: 'Akun demo lainnya',
    newAccount: 'Pakai akun baru',
    withoutEmail: 'Akun tanpa email',
    withoutEmailNote: 'Emailnya tidak dibagikan',
    cancel: 'Batal',
    note: 'Halaman ini bagian dari server demo Kelvo. Tidak ada akun atau kata sandi sungguhan di sini.',
    over: 'Sesi ini sudah berakhir',
    overNote: 'Tutup halaman ini, lalu coba masuk lagi.',
  },
  en: {
    title: 'Choose an account',
    lead: 'to continue to Kelvo',
    standIn: (provider: string) => `Local stand-in for ${provider}`,
    more: 'More demo accounts',
    newAccount: 'Use a new account',
    withoutEmail: 'Account without email',
    withoutEmailNote: 'Shares no email address',
    cancel: 'Cancel',
    note: "This page is part of Kelvo's demo server. There are no real accounts or passwords here.",
  },
};

const style = html`<style>
  body {
    display: flex;
    flex-direction: column;
    padding: 1.25rem;
    font-size: 0.9rem;
  }
  h1 {
    margin: 0.75rem 0 0;
    font-size: 1.5rem;
  }
  p {
    margin: 0 0 0.75rem;
    color: #5b6478;
  }
  .badge {
    order: -1;
    align-self: start;
    padding: 0.2rem 0.75rem;
    border-radius: 1rem;
    font-size: 0.8rem;
    font-weight: 600;
    color: #6b4b00;
    background: #fff1c2;
  }
  a {
    color: inherit;
    text-decoration: none;
  }
  .choice,
  summary {
    padding: 0.6rem 0.25rem;
    border-bottom: 1px solid #e6e9f2;
    cursor: pointer;
  }
  .choice {
    display: flex;
    gap: 0.75rem;
    align-items: center;
    line-height: 1.3;
    overflow-wrap: anywhere;
  }
  .choice:hover {
    background: #f4f6fb;
  }
  .avatar {
    flex: none;
    display: grid;
    place-items: center;
    width: 2.5rem;
    height: 2.5rem;
    border-radius: 50%;
    font-weight: 600;
    color: #fff;
  }
  small,
  summary {
    font-size: 0.8rem;
    color: #5b6478;
  }
  small {
    display: block;
  }
  i {
    padding: 0.05rem 0.4rem;
    border-radius: 0.5rem;
    font-size: 0.7rem;
    font-style: normal;
    white-space: nowrap;
    background: #eef0f9;
  }
  .cancel {
    margin: 1.25rem 0 1rem;
    padding: 0.7rem;
    border: 1px solid #1d2340;
    border-radius: 2rem;
    font-weight: 600;
    text-align: center;
  }
</style>`;

/**
 * Codes and states are base64url, so they fit into a query without escaping. The state goes along
 * on cancelling too, because finishAttempt checks it before it reads the error.
 */
const callback = (attempt: Attempt, answer: string) => `${settings.URL_CALLBACK_CIAM}?${answer}&state=${attempt.state}`;

/**
 * How a choice looks on the page; none of this is stored with the identity.
 */
interface Look {
  label: string;
  note: string;
  tag?: string;
  sign: string;
  colour: string;
}

// A plain link, since a browser's frame cannot follow a redirect to the app's own address.
function choice(attempt: Attempt, person: Omit<Identity, 'provider'>, { label, note, tag, sign, colour }: Look) {
  // Drawing the page again issues new codes beside the old ones, and all of them work until the
  // attempt is redeemed. A person given as {} is stored with a provider only.
  const code = issue(attempt.choices, { provider: attempt.provider, ...person });
  return html`<a class="choice" href="${callback(attempt, `code=${code}`)}">
    <span class="avatar" style="background: ${colour}" aria-hidden="true">${sign}</span>
    <span><b>${label}</b> ${tag && html`<i>${tag}</i>`}<small>${note}</small></span>
  </a>`;
}

/**
 * Needs an account with a name or an email, as the avatar takes the first letter of one of them.
 * The hue follows from the id, so an account keeps its colour: id 3 gives 201 and id 6 gives 42.
 */
const accountChoice = (attempt: Attempt, { id, name, email, account_status: status }: Account) =>
  choice(
    attempt,
    { name, email },
    {
      label: name || email,
      note: email,
      tag: status.replaceAll('_', ' '),
      sign: (name || email)[0].toUpperCase(),
      colour: `hsl(${(id * 67) % 360} 55% 42%)`,
    },
  );

export function loginPage({ world, query }: PageCall) {
  // Searched by state because the page never learns the attempt's id. The attempt is read and not
  // redeemed, so the page can be reloaded.
  const attempt = [...identityOf(world).attempts.values()].find(({ state }) => state === query.state);
  if (!attempt) return page(words.id.over, html`<p>${words.id.overNote}</p>`);

  const say = words[attempt.isEnglish ? 'en' : 'id'];
  const { all } = world.accounts;
  // Accounts without an email are left out, since choosing one would fail later for lack of an
  // email.
  const known = all.filter(({ email }) => email).map(account => accountChoice(attempt, account));
  // The start of the state goes into the address, so a later attempt usually brings another
  // newcomer, while a reload of this one shows the same. A state that begins with "Ab3x"
  // contributes "ab3x".
  const newcomer = { name: 'Nadia Putri', email: `nadia.${attempt.state.slice(0, 4).toLowerCase()}@example.com` };
  const provider = attempt.provider[0].toUpperCase() + attempt.provider.slice(1);

  return page(
    say.title,
    html`${style}
      <span class="badge">${say.standIn(provider)}</span>
      <p>${say.lead}</p>
      ${known.slice(0, SHOWN_AT_FIRST)}
      <details>
        <summary>${say.more}</summary>
        ${known.slice(SHOWN_AT_FIRST)}
      </details>
      ${choice(attempt, newcomer, { label: say.newAccount, note: newcomer.email, sign: '+', colour: '#0a8fbd' })}
      ${choice(attempt, {}, { label: say.withoutEmail, note: say.withoutEmailNote, sign: '?', colour: '#7a8499' })}
      <a class="cancel" href="${callback(attempt, 'error=access_denied')}">${say.cancel}</a>
      <small>${say.note}</small>`,
  );
}
