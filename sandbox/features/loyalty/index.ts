/*
 * Joins the parts of the loyalty programme into one feature: the reward catalogue, the coin
 * history, the levels, and the birthday greeting. Most requests pass straight to the module that
 * answers them. The only state kept here is the list of greetings already shown.
 */
import { html, keptFor, ok, page, pathOf, redirect, refuse, type Account, type Feature } from '../../kit';
import { mediaPicture } from '../media';
import { rewardCatalogue } from './catalogue';
import { historyAnswer } from './history';
import { levelNames, membershipAnswer, sitePictures, tiersAnswer } from './levels';
import { levelStarts } from './members';

/** The inbox entries whose birthday greeting has been shown. */
export const greetingsOf = keptFor((_: Account) => ({ taken: [] as string[] }));

/**
 * Names and starting values are matched by position, so both lists need the same length and order.
 */
const programmePage = () =>
  page(
    'Perkora',
    html`<p>Tiap Rp 1.000 yang kamu belanjakan jadi 1 kCoin, kecuali kalau bayarnya pakai pulsa.</p>
      <p>kCoin yang kamu kumpulin dalam setengah tahun menentukan level kamu:</p>
      <ol>
        ${levelNames.map((name, at) => html`<li>${name}: mulai ${levelStarts[at]} kCoin</li>`)}
      </ol>
      <p>Level ditinjau tiap 30 Juni dan 31 Desember. Menukar kCoin dengan reward gak bikin level kamu turun.</p>`,
  );

export const loyalty: Feature = {
  pages: {
    ...rewardCatalogue.pages,
    [`${pathOf('URL_WEBSITE')}/v2/perkora`]: programmePage,
    // Level badges are addressed under the website but stored with the media. Encoding keeps the
    // name a single path segment in the redirect.
    [`${sitePictures}/:name`]: ({ params }) => redirect(`/media/${encodeURIComponent(params.name)}`),
  },
  signedIn: {
    getLoyaltyProfile: call => ok(membershipAnswer(call, call.account)),
    getListTier: call => ok(tiersAnswer(call, call.account)),
    getLoyaltyHistory: historyAnswer,
    ...rewardCatalogue.signedIn,

    inAppRatingContent: call =>
      ok([
        {
          type: 'birthday',
          image: mediaPicture(call, 'birthday'),
          title_id: 'Selamat ulang tahun!',
          title_en: 'Happy birthday!',
          desc_id: 'Semoga harimu seru dan sinyalmu selalu penuh. Makasih udah bareng Kelvo, ya.',
          desc_en: "Here's to a great day and full bars all year. Thanks for being with Kelvo.",
          cta_id: 'Makasih!',
          cta_en: 'Thank You!',
        },
      ]),

    // Records that a greeting was shown. Ids are stored as strings, so whoever looks one up must
    // compare strings; a repeated report adds the id again.
    notifUpdateBirthdayReward({ account, body }) {
      if (!body.notif_id) return refuse('notif_id is missing');
      greetingsOf(account).taken.push(String(body.notif_id));
      return ok();
    },
  },
};
