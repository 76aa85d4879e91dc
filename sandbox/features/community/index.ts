/*
 * Answers the app's calls about the community: its terms, badges, banners, threads, leaderboard
 * and the member's profile. `getProfileVanilla` makes the account a member, and the calls wrapped
 * in `forMembers` refuse until that has happened. The login call stores a token with the member's
 * name and language, which the forum's own pages use to greet them.
 */
import { randomBytes } from 'node:crypto';
import {
  sampleBadgesInfo,
  sampleBanners,
  sampleKstampInfo,
  sampleThreads,
} from '../../../src/features/community/sampleForum';
import { nameOf, ok, refuse, serverTime, type Call, type Feature, type SignedInCall } from '../../kit';
import { mediaPicture } from '../media';
import { hasEarned } from '../stamps/ledger';
import { forum, forumPages, LOGIN_PATH, siteOf } from './forum';
import { badgesOf, leaders, loginsOf, pointsOf } from './members';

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

/**
 * `answer` runs after the membership check and returns bare data; the wrapping in `ok` happens
 * here, so an answer must not do it again.
 */
const forMembers = (answer: (call: SignedInCall) => unknown) => (call: SignedInCall) =>
  call.account.is_join_vanilla ? ok(answer(call)) : refuse('not a member');

/**
 * Adds to each thread whether the account has earned the stamp `code` for that thread, as 1 or 0.
 */
const threads = (list: 'highlight' | 'popular', code: string) =>
  forMembers(call =>
    sampleThreads(list, siteOf(call), call.inLanguage('id', 'en')).map(thread => ({
      ...thread,
      mission_status: Number(hasEarned(call.account, code, thread.discussionID)),
    })),
  );

/**
 * Matched to the banners by position, so a third banner needs a third colour here.
 */
const bannerColours = ['#0673ad', '#1f732e'];

export const community: Feature = {
  signedIn: {
    getTnCKelvoSpace: call => ok([terms(call, 'detail-page'), terms(call, 'entry-point')]),
    getBadgesInfo: call => ok([sampleBadgesInfo(siteOf(call))]),
    getKstampInfo: call => ok([sampleKstampInfo(siteOf(call))]),
    getBannerSpace: call =>
      ok(sampleBanners(siteOf(call)).map((banner, at) => ({ ...banner, bg_color: bannerColours[at] }))),

    getProfileVanilla(call) {
      const { account, inLanguage } = call;
      if (!account.email) return refuse('an e-mail address is needed');
      // This is the step that joins, and it is why the app needs the profile before the member
      // calls. Without an e-mail address it isn't reached.
      account.is_join_vanilla = true;
      const badges = badgesOf(account);
      // One badge is enough for the higher rank. `rankID` below tests the same condition and has
      // to change along with this.
      const rank = badges.length > 0 ? inLanguage('Anak Tongkrongan', 'Regular') : inLanguage('Anak Baru', 'Newcomer');
      return ok({
        name: nameOf(account),
        rank: { rankID: badges.length > 0 ? 2 : 1, name: rank, userTitle: '' },
        badge: badges.map(({ key, name }, at) => ({
          badgeID: at + 1,
          type: 'Manual',
          key,
          name: inLanguage(...name),
          body: '',
          photoUrl: mediaPicture(call, `space-badge-${key}`),
          points: 5,
        })),
        points: pointsOf(account),
        photoUrl: mediaPicture(call, 'avatar-1'),
        url: `${call.origin}${forum}/profile/${account.id}`,
      });
    },

    getHighlightThread: threads('highlight', 'S02'),
    getTopThread: threads('popular', 'S01'),

    getDataLeaderboard: forMembers(() => {
      // The first two parts between hyphens are the year and the month; `Number` turns "03" into
      // 3.
      const [year, month] = serverTime().split('-', 2).map(Number);
      return { year, month, list: leaders };
    }),

    getUrlLoginVanilla: forMembers(({ world, account, origin, inLanguage }) => {
      const token = randomBytes(24).toString('base64url');
      // Name and language are fixed at this moment. A later change to the account reaches the
      // forum with the next login address.
      loginsOf(world)[token] = { name: nameOf(account), language: inLanguage('id', 'en') };
      return `${origin}${LOGIN_PATH}?authKey=kelvo&jwt=${token}`;
    }),
  },
  pages: forumPages,
};
