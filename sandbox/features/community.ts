/*
 * Joins a member to the community and signs them in to its web pages. The profile call sets the
 * membership flag on the account, which the login call then requires. The login call stores the
 * member's name under a new token and returns an address with that token, and the page at that
 * address looks the name up in the same store.
 */
import { randomBytes } from 'node:crypto';
import { html, keptFor, ok, page, pathOf, refuse, type Call, type Feature, type World } from '../kit';
import { mediaPicture } from './media';

const forum = pathOf('URL_FORUM');

/** The members' names, by the token of their login address. */
const loginsOf = keptFor((_: World) => ({}) as Record<string, string | undefined>);

const terms = (call: Call, type: string) => ({
  type,
  title_id: 'Selamat datang di KelvoSpace',
  title_en: 'Welcome to KelvoSpace',
  desc_id:
    'Tempat anak Kelvo bertanya, berbagi tips, dan usul ide.|Nama dan emailmu dipakai untuk membuat akun komunitas. Baca aturan lengkapnya',
  desc_en:
    'The place where Kelvo people ask, share tips and suggest ideas.|Your name and email are used to make your community account. Read the full rules',
  image: mediaPicture(call, 'home-community'),
  url: `${call.origin}${forum}/rules`,
});

export const community: Feature = {
  signedIn: {
    getTnCKelvoSpace: call => ok([terms(call, 'detail-page'), terms(call, 'entry-point')]),

    getProfileVanilla(call) {
      const { account } = call;
      if (!account.email) return refuse('an e-mail address is needed');
      // Asking for the profile is what makes the account a member. It comes after the check of the
      // e-mail address, so a refused call leaves the flag alone.
      account.is_join_vanilla = true;
      return ok({
        name: account.name,
        rank: { rankID: 1, name: call.inLanguage('Anak Baru', 'Newcomer'), userTitle: '' },
        badge: [],
        points: 0,
        photoUrl: mediaPicture(call, 'avatar-1'),
        url: `${call.origin}${forum}/profile/${account.id}`,
      });
    },

    getUrlLoginVanilla({ world, account, origin }) {
      if (!account.is_join_vanilla) return refuse('not a member');
      // 24 bytes become 32 characters, none of which needs escaping in an address.
      const token = randomBytes(24).toString('base64url');
      loginsOf(world)[token] = account.name;
      return ok(`${origin}${forum}/entry/connect/JWTSSO/?authKey=kelvo&jwt=${token}`);
    },
  },
  pages: {
    [`${forum}/rules`]: () =>
      page(
        'Aturan KelvoSpace',
        html`<ol>
          <li>Saling menghargai, juga saat berbeda pendapat.</li>
          <li>Jangan bagikan NIK, nomor KK, atau kode OTP.</li>
          <li>Tanpa iklan dan tanpa spam.</li>
        </ol>`,
      ),
    [`${forum}/entry/connect/JWTSSO/`]({ world, query }) {
      const logins = loginsOf(world);
      // `hasOwn` keeps inherited names such as "toString" from passing as tokens.
      if (!Object.hasOwn(logins, query.jwt)) return page('KelvoSpace', html`<p>Link ini sudah tidak berlaku.</p>`);
      return page(
        'KelvoSpace',
        html`<p>Hai, ${logins[query.jwt] ?? ''}!</p>
          <p>Di server sungguhan, ${query.target ?? 'beranda komunitas'} terbuka di sini.</p>`,
      );
    },
  },
};
