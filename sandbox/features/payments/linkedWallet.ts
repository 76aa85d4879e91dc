import { randomBytes } from 'node:crypto';
import { html, keptFor, ok, redirect, refuse, type Account, type Feature, type PageCall } from '../../kit';
import { mediaPicture } from '../media';
import { channels, rupiah } from './channels';
import { partnerPage, row, standInNote } from './look';

/** The DANA account of a subscriber. */
export const danaOf = keptFor((_: Account) => ({
  isLinked: false,
  isPreferred: false,
  balance: 150_000,
  /** The sessions in which the link has lapsed; a new login renews it. */
  lapsedTokens: [] as string[],
  attempt: null as { id: string; isEnglish: boolean; code?: string } | null,
}));

const LOGIN_PATH = '/wallet/dana/login';
const CALLBACK_PATH = '/wallet/dana/oauth-callback';
const REFUSED_PATH = '/wallet/dana/refused';

const newSecret = () => randomBytes(12).toString('hex');

const list = (tag: 'ol' | 'ul', points: string[]) =>
  `<${tag}>${points.map(point => `<li>${point}</li>`).join('')}</${tag}>`;

const leaflets = {
  field_lp_how_to_id: `<h3>Isi saldo DANA</h3>${list('ol', [
    'Buka aplikasi DANA, lalu pilih <strong>Isi Saldo</strong>.',
    'Pilih bank atau minimarket yang paling dekat.',
    'Ikuti petunjuknya. Saldo barumu langsung tampil di Kelvo.',
  ])}`,
  field_lp_how_to_en: `<h3>Top up DANA</h3>${list('ol', [
    'Open the DANA app and choose <strong>Top Up</strong>.',
    'Choose a bank or the nearest minimarket.',
    'Follow the steps. Your new balance shows in Kelvo right away.',
  ])}`,
  field_lp_tnc_id: list('ul', [
    'Satu akun Kelvo terhubung ke satu akun DANA.',
    'Kelvo bisa melihat saldomu, tapi <strong>tidak pernah PIN-mu</strong>.',
    'Setiap pembayaran tetap kamu konfirmasi sendiri.',
    'Kamu bisa memutus hubungan ini kapan aja.',
  ]),
  field_lp_tnc_en: list('ul', [
    'One Kelvo account links to one DANA account.',
    'Kelvo can see your balance, but <strong>never your PIN</strong>.',
    'You still confirm every payment yourself.',
    'You can unlink at any time.',
  ]),
};

const words = {
  id: {
    title: 'Hubungkan DANA ke Kelvo?',
    lead: 'Kelvo bisa melihat saldomu dan meminta pembayaran.',
    account: 'Akun',
    balance: 'Saldo',
    allow: 'Hubungkan',
    cancel: 'Batal',
  },
  en: {
    title: 'Link DANA to Kelvo?',
    lead: 'Kelvo will be able to see your balance and ask for payments.',
    account: 'Account',
    balance: 'Balance',
    allow: 'Link',
    cancel: 'Cancel',
  },
};

const notice = (text: string) => partnerPage(channels.dana, html`<p class="card centred">${text}</p>`);

function attemptOf({ world, query }: PageCall) {
  const account = world.accounts.all.find(known => danaOf(known).attempt?.id === query.state);
  const attempt = account && danaOf(account).attempt;
  return attempt ? { account, attempt } : undefined;
}

/** Why a linked wallet cannot be used in this session, as the answer to give. */
export function walletRefusal(account: Account, token: string) {
  const dana = danaOf(account);
  if (!dana.isLinked) return refuse('wallet not verified', { data: { response_code: 'ACCESS_TOKEN_NOT_EXIST' } });
  return dana.lapsedTokens.includes(token) ? refuse('please relog') : undefined;
}

export const linkedWallet = {
  pages: {
    [LOGIN_PATH](call) {
      const found = attemptOf(call);
      if (!found) return notice('Sesi ini sudah berakhir. This session has ended.');
      const { account, attempt } = found;
      const say = words[attempt.isEnglish ? 'en' : 'id'];
      return partnerPage(
        channels.dana,
        html`<form method="post">
          <div class="card">
            <h2>${say.title}</h2>
            <p class="soft" style="margin: 0.25rem 0 1rem">${say.lead}</p>
            ${row(say.account, account.name)} ${row(say.balance, rupiah(danaOf(account).balance))}
          </div>
          <button name="choice" value="link">${say.allow}</button>
          <button name="choice" value="cancel" class="quiet">${say.cancel}</button>
          ${standInNote(attempt.isEnglish)}
        </form>`,
      );
    },

    [`POST ${LOGIN_PATH}`](call) {
      const attempt = attemptOf(call)?.attempt;
      if (!attempt || call.body.choice !== 'link') return redirect(REFUSED_PATH);
      attempt.code = newSecret();
      return redirect(`${CALLBACK_PATH}?auth_code=${attempt.code}`);
    },

    [CALLBACK_PATH]: () => notice('…'),
    [REFUSED_PATH]: () => notice('DANA tidak dihubungkan. DANA was not linked.'),
  },

  signedIn: {
    leaPaymentList(call) {
      const { isLinked, isPreferred } = danaOf(call.account);
      return ok([
        {
          name: channels.dana.name,
          prefix: 'dana',
          order: 1,
          icon: mediaPicture(call, 'pay-dana'),
          verified: isLinked,
          preferred: isPreferred,
          url: call.addressOf('leaPaymentLink', 'dana'),
          payment_url: call.addressOf('leaPaymentPay', 'dana'),
          ...leaflets,
        },
      ]);
    },

    leaPaymentLink({ account, path, origin, inLanguage }) {
      if (path !== 'dana' || account.account_status !== 'activated') return refuse('this wallet cannot be linked');
      const id = newSecret();
      danaOf(account).attempt = { id, isEnglish: inLanguage(false, true) };
      return ok(`${origin}${LOGIN_PATH}?state=${id}`);
    },

    leaPaymentDanaBinding({ account, headers }) {
      const dana = danaOf(account);
      if (!headers.code || headers.code !== dana.attempt?.code) return refuse('invalid auth code');
      Object.assign(dana, { isLinked: true, lapsedTokens: [], attempt: null });
      return ok(JSON.stringify({ dana_access_token: newSecret() }));
    },

    /** Each answer replaces the session's token, as a real server's may. */
    leaPaymentDanaBalance({ world, account, token }) {
      const { balance, lapsedTokens } = danaOf(account);
      const answer = walletRefusal(account, token) ?? ok([{ resourceType: 'BALANCE', value: balance }]);
      const bearer_token = world.accounts.issueToken(account);
      world.accounts.revokeToken(token);
      if (lapsedTokens.includes(token)) lapsedTokens.push(bearer_token);
      return { ...answer, bearer_token };
    },

    leaPaymentDanaUnbinding({ account }) {
      const dana = danaOf(account);
      if (!dana.isLinked) return refuse('wallet not verified');
      Object.assign(dana, { isLinked: false, isPreferred: false });
      return ok();
    },

    updateSettingEwalletPreferred({ account, body: { name, value } }) {
      const dana = danaOf(account);
      if (name !== 'dana' || typeof value !== 'boolean') return refuse('unknown setting');
      if (value && !dana.isLinked) return refuse('wallet not verified');
      dana.isPreferred = value;
      return ok();
    },
  },
} satisfies Feature;
