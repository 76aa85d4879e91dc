/*
 * Serves the home screen's cards and shortcuts, the settings pages, and the web pages and pictures
 * that the cards point to. Cards are written as short partial records in list order; getDataUpdate
 * picks the guest or the subscriber list and fills in the remaining fields and the order number.
 * Texts are pairs of Indonesian and English, resolved per call by inLanguage, while picture names
 * get a language suffix where the picture itself differs. Web paths hang off one site prefix, so a
 * card's destination and the page that answers it have to be changed together.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import type { ServerShortcut, ServerUpdateCard } from '../../src/features/hosts/content/records';
import { settingPages } from '../../src/features/hosts/content/settingPages';
import { html, ok, page, pathOf, redirect, type Call, type Feature } from '../kit';
import { appSettingsOf } from './appSettings';
import { demoProducts, type Words } from './catalogue/products';
import { mediaPicture } from './media';

const site = pathOf('URL_WEBSITE');
const PERSONAL_PACKAGE = 122;

/**
 * Defaults for every card, spread first so that a card states only what differs. A field left out
 * of a card therefore reaches the app as an empty string, false or a default colour, not as a
 * missing key.
 */
const blankCard = {
  icon: '',
  desc: false,
  title: '',
  image: '',
  plan_id: '',
  category: '',
  full_image: '',
  font_color: '#FFFFFF',
  destination: false,
  campaign_desc: '',
  analytic_event: '',
  campaign_banner: '',
  campaign_button: '',
  background_color: '#0673AD',
  campaign_end_date: '',
  is_full_image_view: false,
} as const;

/**
 * Everything but the type may be left out, because blankCard and the list position supply the
 * rest.
 */
type Card = Partial<ServerUpdateCard> & { type: string };

const link = (call: Call, type: string) => `${call.origin}${site}/deeplink?type=${type}`;
const picture = (call: Call, name: string) => mediaPicture(call, `home-${name}`);
/**
 * For pictures that exist once per language: 'goods' asked for in English becomes 'home-goods-en'.
 */
const lettered = (call: Call, name: string) => picture(call, `${name}-${call.inLanguage('id', 'en')}`);

/**
 * Carries no type, so whoever spreads it must add one. Fields written after the spread win over
 * those set here.
 */
const banner = (call: Call, name: string, category: Words, title: Words) => ({
  title: call.inLanguage(...title),
  category: call.inLanguage(...category),
  is_full_image_view: true,
  full_image: lettered(call, name),
});

/**
 * The language in the destination has to match one of the two roaming pages registered under pages
 * below, '/id/roaming' or '/en/roaming'.
 */
const roaming = (call: Call) => ({
  ...banner(call, 'roaming', ['Panduan', 'Guide'], ['Liburan tanpa ganti SIM', 'Travel without changing SIM']),
  destination: `${call.origin}${site}/${call.inLanguage('id', 'en')}/roaming`,
});

/**
 * Builds the list anew for each call, since texts, pictures and the merchandise switch all depend
 * on the caller and its world. The sequence here is the sequence the app is told, so moving an
 * entry renumbers those after it.
 */
function subscriberCards(call: Call): Card[] {
  const { inLanguage } = call;
  // Built in any case, but put in the list only while NONTELCO_PURCHASE is on in this world's app
  // settings. With the switch off, the cards behind it move up one place and leave no gap in the
  // numbering.
  const goods = {
    type: 'regular',
    ...banner(call, 'goods', ['Baru', 'New'], ['Merchandise resmi Kelvo', 'Official Kelvo merch']),
    destination: 'nontelcoshop',
  };
  return [
    {
      type: 'incomplete_niknokk',
      title: inLanguage('Lengkapi NIK dan nomor KK kamu', 'Complete your ID and family card numbers'),
      image: picture(call, 'identity'),
      background_color: '#C2410C',
    },
    {
      type: 'package_promo',
      plan_id: Number(demoProducts.promo),
      category: 'Promo',
      image: picture(call, 'wallet'),
      background_color: '#663BA0',
    },
    {
      // The app shows it where a lookup has found promotions.
      type: 'lbp_banner',
      ...banner(call, 'nearby', ['Di sekitarmu', 'Near you'], ['Promo dan event di kotamu', 'Deals and events nearby']),
      destination: 'locationbasedpromotion',
    },
    ...(appSettingsOf(call.world).switches.NONTELCO_PURCHASE ? [goods] : []),
    {
      type: 'webview',
      ...roaming(call),
      campaign_banner: picture(call, 'roaming-campaign'),
      campaign_desc: inLanguage(
        '<p>Ke luar negeri? Bawa aja nomor Kelvo kamu. Dengan <strong>topping Roaming</strong>, kamu langsung online begitu mendarat.</p>',
        '<p>Going abroad? Bring your Kelvo number along. With a <strong>Roaming topping</strong> you are online as soon as you land.</p>',
      ),
      campaign_button: inLanguage('Lihat Caranya', 'See How'),
    },
    {
      type: 'package_promo',
      plan_id: PERSONAL_PACKAGE,
      ...banner(call, 'binge', ['Khusus kamu', 'Just for you'], ['Maraton Nonton', 'Binge Pass']),
      image: lettered(call, 'binge'),
    },
    {
      type: 'pending_payment',
      title: inLanguage('Ada pesanan yang belum kamu bayar', 'An order is waiting for your payment'),
      category: inLanguage('Tagihan', 'Payment'),
      icon: picture(call, 'pending'),
      image: picture(call, 'pending'),
      background_color: '#C2410C',
    },
    { type: 'referral_banner', image: lettered(call, 'invite') },
    ...['mixtape', 'podcast', 'minigame', 'comic'].map(type => ({
      type: 'ktainment_v2',
      image: picture(call, type),
      full_image: mediaPicture(call, `hub-${type}-${call.inLanguage('id', 'en')}`),
      destination: link(call, type),
    })),
  ];
}

/**
 * Gives all three cards the same type in one step at the end, which is why banner and roaming
 * leave it out.
 */
const guestCards = (call: Call): Card[] =>
  [
    banner(call, 'hello', ['Promo', 'Deal'], ['Paket Kenalan', 'Hello Kelvo']),
    banner(call, 'gift', ['Kado', 'Gift'], ['Kirim kuota buat teman', 'Send data to a friend']),
    roaming(call),
  ].map(card => ({ ...card, type: 'guest_mode' }));

/**
 * The type does several jobs: it names the tile's picture and its 'mark-' icon, and it is the type
 * in the deeplink. A new row needs both pictures.
 */
const shortcuts: [type: string, label: Words, title: Words, desc: Words][] = [
  [
    'mixtape',
    ['Mixtape', 'Mixtape'],
    ['Teman Macet', 'Rush Hour Mix'],
    ['Lagu buat jalan pulang', 'Songs for the ride home'],
  ],
  ['podcast', ['Podcast', 'Podcast'], ['Obrolan Malam', 'Night Talks'], ['Baru tiap Jumat', 'New every Friday']],
  ['minigame', ['Game', 'Game'], ['Lompat Bintang', 'Star Hopper'], ['Main tanpa install', 'Nothing to install']],
  ['comic', ['Komik', 'Comic'], ['Anak Kos', 'Room 12'], ['2 bab baru hari ini', '2 new chapters today']],
];

const roamingSteps: Words[] = [
  ['Beli topping Roaming untuk negara tujuanmu.', 'Buy the Roaming topping for the country you are visiting.'],
  ['Setelah mendarat, nyalakan roaming data di HP kamu.', 'After landing, switch on data roaming on your phone.'],
  ['Nomormu tetap sama. Cek sisa kuotanya di K-Plan.', 'Your number stays the same. K-Plan shows what is left.'],
];

/**
 * Returns the page handler instead of the page, so it can be registered directly under a path. The
 * language is the index into each pair of words: 0 for Indonesian, 1 for English.
 */
const roamingGuide = (title: string, language: 0 | 1) => () =>
  page(
    title,
    html`<ol>
      ${roamingSteps.map(step => html`<li>${step[language]}</li>`)}
    </ol>`,
  );

/**
 * Read once, when the module loads, so a picture added later gets no path until the sandbox
 * restarts. Only names with one of these prefixes get a page under the site, which redirects to
 * the file under /media.
 */
const sitePictures = readdirSync(path.join(__dirname, '../media')).filter(name =>
  /^(game|home|hub|music|space)-/.test(name),
);

export const dashboard: Feature = {
  guests: {
    // Stands under guests because it also answers calls without an account. A signed-in caller can
    // still ask for the guest cards with type=guest_mode.
    getDataUpdate(call) {
      const cards = call.query.type === 'guest_mode' || !call.account ? guestCards(call) : subscriberCards(call);
      // The spread order matters: defaults first, then the position counted from 1, then the
      // card's own fields, which override both.
      return ok(cards.map((card, index): ServerUpdateCard => ({ ...blankCard, order: index + 1, ...card })));
    },
  },
  signedIn: {
    getSettingPage: call =>
      ok(
        settingPages({
          // Binds the call, so that settingPages can ask for pictures by name alone.
          picture: name => mediaPicture(call, name),
          forum: `${call.origin}${pathOf('URL_FORUM')}`,
        }),
      ),

    // Turns each row into a tile, numbered from 1 in table order. Only the comic is marked as new.
    getBeyondTelcoShortcuts: call =>
      ok(
        shortcuts.map(([type, label, title, desc], index): ServerShortcut => ({
          type,
          order: index + 1,
          label: call.inLanguage(...label),
          label_icon: picture(call, `mark-${type}`),
          label_color: '#FFFFFF',
          title: call.inLanguage(...title),
          desc: call.inLanguage(...desc),
          image: picture(call, type),
          destination: link(call, type),
          is_new: type === 'comic',
        })),
      ),
  },
  pages: {
    [`${site}/id/roaming`]: roamingGuide('Liburan tanpa ganti SIM', 0),
    [`${site}/en/roaming`]: roamingGuide('Travel without changing SIM', 1),
    ...Object.fromEntries(
      sitePictures.map(name => [
        `${site}/pictures/${name}`,
        (call: Pick<Call, 'origin'>) => redirect(`${call.origin}/media/${name}`),
      ]),
    ),
  },
};
