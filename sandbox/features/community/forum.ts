/*
 * Serves the web pages of the forum to visitors and members. `signOn` finds the member by the
 * token of a login address and puts that token in a cookie; the ordinary pages read the cookie to
 * find the same member again. Both then leave the choice of page to `forumPage`, which goes by the
 * path. The rules are a fixed page outside this flow.
 */
import { sampleThreads, type ForumSite } from '../../../src/features/community/sampleForum';
import { html, page, pathOf, type Feature, type PageCall } from '../../kit';
import { mediaPicture } from '../media';
import { loginsOf } from './members';

export const forum = pathOf('URL_FORUM');
export const LOGIN_PATH = `${forum}/entry/connect/JWTSSO/`;

export const siteOf = (call: { origin: string }): ForumSite => ({
  forum: call.origin + forum,
  picture: name => mediaPicture(call, name),
});

type Member = ReturnType<typeof loginsOf>[string];

const ideas = [
  ['Kuota sisa bisa dibawa ke bulan depan', 'Carry unused data into next month'],
  ['Mode gelap di aplikasi', 'A dark mode for the app'],
  ['Patungan paket bareng teman kos', 'Share a package with housemates'],
];

/** Anybody may read the forum; a member is greeted. */
function forumPage(call: PageCall, path: string, member?: Member) {
  // A visitor has no stored language and reads Indonesian.
  const language = member?.language ?? 'id';
  const say = (id: string, en: string) => (language === 'en' ? en : id);
  const threads = (['highlight', 'popular'] as const).flatMap(list => sampleThreads(list, siteOf(call), language));
  // The whole path must match. A path that fits none of the cases below ends at the list of
  // threads.
  const thread = threads.find(({ discussionID }) => path === `${forum}/discussion/${discussionID}`);
  const greeting = member
    ? html`<p>${say('Hai', 'Hi')}, ${member.name}!</p>`
    : html`<p>Kamu membaca sebagai pengunjung.</p>`;
  const allThreads = html`<p><a href="${forum}/discussions">${say('Semua thread', 'All threads')}</a></p>`;

  if (thread) {
    // Takes the first picture in the body. Without one, the empty array leaves `picture` undefined
    // and no image is drawn.
    const [, picture] = /src="([^"]+)"/.exec(thread.body) ?? [];
    return page(
      thread.name,
      html`${greeting} ${picture ? html`<img src="${picture}" alt="" width="100%" style="border-radius: 1rem" />` : ''}
        <p><strong>${thread.insertUser.name}</strong> · ${thread.category.name}</p>
        <p>${thread.excerpt}</p>
        ${allThreads}`,
    );
  }
  if (path === `${forum}/categories/ideas`) {
    const rows = ideas.map(([id, en]) => html`<li>${say(id, en)}</li>`);
    return page(
      say('Kotak Ide', 'Idea Box'),
      html`${greeting}
        <ol>
          ${rows}
        </ol>
        ${allThreads}`,
    );
  }
  if (path.startsWith(`${forum}/profile/`)) return page(say('Profil', 'Profile'), html`${greeting}${allThreads}`);

  const rows = threads.map(({ url, name }) => html`<li><a href="${url}">${name}</a></li>`);
  return page(
    'KelvoSpace',
    html`${greeting}
      <ul>
        ${rows}
      </ul>`,
  );
}

const memberOf = ({ world }: PageCall, token = '') =>
  Object.hasOwn(loginsOf(world), token) ? loginsOf(world)[token] : undefined;

/**
 * The name must stand at the start or after "; ", so a cookie such as `old_forum_session` isn't
 * taken for this one.
 */
const rememberedMember = (call: PageCall) =>
  memberOf(call, /(?:^|; )forum_session=([^;]*)/.exec(call.headers.cookie ?? '')?.[1]);

function signOn(call: PageCall) {
  const { query, headers, origin } = call;
  // A token in the address goes before one in the header.
  const token = query.jwt ?? headers.authorization?.replace('Bearer ', '');
  // Cuts the target down to a bare path: the origin goes, then all from the first "?" or "#".
  // Without a target the path is empty and the list of threads opens.
  const path = (query.target ?? '').replace(origin, '').split(/[?#]/)[0];
  if (!token) return forumPage(call, path, rememberedMember(call));

  const member = memberOf(call, token);
  // A token that is given but unknown ends here; it doesn't fall back on the cookie.
  if (!member) return page('KelvoSpace', html`<p>Link ini sudah tidak berlaku.</p>`);
  const reply = forumPage(call, path, member);
  // Holds the token itself, so later pages look it up in the same store. `Path` keeps the cookie
  // to addresses under the forum.
  reply.headers['Set-Cookie'] = `forum_session=${token}; Path=${forum}; HttpOnly; SameSite=Lax`;
  return reply;
}

/**
 * The query has to go, because `forumPage` compares whole paths.
 */
const ordinaryPage = (call: PageCall) => forumPage(call, call.url.split('?')[0], rememberedMember(call));

export const forumPages: Feature['pages'] = {
  [LOGIN_PATH]: signOn,
  [`${forum}/discussions`]: ordinaryPage,
  [`${forum}/discussion/:id`]: ordinaryPage,
  [`${forum}/categories/ideas`]: ordinaryPage,
  [`${forum}/rules`]: () =>
    page(
      'Aturan KelvoSpace',
      html`<ol>
        <li>Saling menghargai, juga saat berbeda pendapat.</li>
        <li>Jangan bagikan NIK, nomor KK, atau kode OTP.</li>
        <li>Tanpa iklan dan tanpa spam.</li>
      </ol>`,
    ),
};
