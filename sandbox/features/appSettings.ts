/*
 * Serves what the app reads about itself: maintenance status, newest version, feature switches,
 * texts, terms and the pictures that go with them. Fixed records stand in the module, while the
 * values that may change are kept for each backend in `appSettingsOf`. Handlers combine the two at
 * every request, so a change shows in the next answer. Picture addresses are built by one function
 * and served by the pages of the same feature, and the two have to agree on the path.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { release } from '../../src/config/release';
import { builtInSwitches } from '../../src/features/settings/builtInSwitches';
import type { ServerPlatformVersion, ServerSwitch } from '../../src/features/settings/types';
import { file, keptFor, ok, pathOf, refuse, type Call, type Feature, type World } from '../kit';

/**
 * Status and version are answered as lists with one record for each of these.
 */
const platforms = ['android', 'ios'] as const;

/**
 * From the name in a picture's address to the artwork's file name, without extension. A name that
 * is missing here still gets an address from `sitePicture`, but no page answers it. The names for
 * quota, switch and pay are put together in `entryPoints`, so a search for them in full finds no
 * use.
 */
const sitePictures = {
  login: 'img-auth-login',
  banner: 'img-banner-data',
  'whats-new': 'img-popup-hore',
  'autorenewal-intro': 'img-popup-reminder',
  'autorenewal-entry': 'img-boy-with-bell',
  'autorenewal-quota': 'img-girl-yeay',
  'autorenewal-switch': 'img-one-finger',
  'autorenewal-pay': 'img-payment-success',
};

/**
 * Needs nothing but the origin, so a handler can pass that alone. The path has to match the keys
 * that `pages` builds below.
 */
export const sitePicture = ({ origin }: Pick<Call, 'origin'>, name: string) =>
  `${origin}${pathOf('URL_WEBSITE')}/pictures/${name}.png`;

// What a demo should show beyond the app's own list.
const alsoOn = [
  'LOGIN_APPLE',
  'LOGIN_KELVO_MSISDN',
  'UNBIND_GOOGLE',
  'UNBIND_MOBILE',
  'UNBIND_FACEBOOK',
  'CREDIT_TRANSFER_SOLVARA',
  'LBO_ACTIVATION_JOURNEY',
  'NET_PROMOTOR_SCORE',
  'NONTELCO_PURCHASE',
];

/**
 * The object is made once for each backend and then shared by all its requests. Change its fields
 * in place to steer the answers; another backend keeps its own.
 */
export const appSettingsOf = keptFor((_: World) => ({
  /** "10099" is global maintenance, "10100" to "10104" are partial. */
  maintenanceCode: '200' as string | number,
  /** Laid over the app's own version: `{ version: '1.52.0', is_force_update: true }`. */
  latestVersion: {} as Partial<ServerPlatformVersion>,
  /** Laid over the demo's switches, for both phones; null takes a switch out of the list. */
  switches: {
    ...Object.fromEntries(alsoOn.map(name => [name, true])),
    // Its popup would lie over the survey, which lies over the result.
    ZOZE_REWARDED_VIDEO: false,
  } as Record<string, ServerSwitch['android'] | null>,
  /** The terms that a user whose `user_consent` is false is asked to accept. */
  terms: { terms_id: '1', terms_version_id: '3' },
}));

/**
 * 'Beli paket' and 'Buying packages' become "Beli paket lagi dalam perbaikan" and "Buying packages
 * is under maintenance", so both have to read well as the start of a sentence.
 */
const closedJourney = (name: string, id: string, en: string) => ({
  name,
  image: 'img-maintenance',
  title_id: `${id} lagi dalam perbaikan`,
  title_en: `${en} is under maintenance`,
  desc_id: 'Fitur lain tetap bisa kamu pakai. Coba lagi sebentar lagi, ya.',
  desc_en: 'Everything else still works. Please try again in a little while.',
});

/**
 * Sent whole with every status, even with the code '200'. The list of closed journeys doesn't
 * depend on the code, so the code alone tells whether there is maintenance and of which kind.
 */
const statusRecord = {
  title_id: 'Kami lagi beres-beres sebentar',
  title_en: "We'll be right back",
  desc_id: 'Aplikasi Kelvo lagi dalam perbaikan. Tenang, kuota dan pulsamu tetap bisa dipakai.',
  desc_en: 'The Kelvo app is down for maintenance. Your data and credit keep working.',
  partial_maintenance_content: [
    closedJourney('MAINTENANCE_RODUZ_SIM_ACTIVATION', 'Pesan dan aktivasi SIM', 'SIM ordering and activation'),
    closedJourney('MAINTENANCE_VODAZO', 'Beli paket', 'Buying packages'),
    {
      ...closedJourney('MAINTENANCE_SIM_ACTIVATION_ONLY', 'Aktivasi SIM', 'SIM activation'),
      faq_id: 'gangguan-dukcapil',
      faq_text: 'Info Dukcapil',
    },
    closedJourney('MAINTENANCE_RODUZ_ONLY', 'Pesan SIM', 'SIM ordering'),
  ],
};

/**
 * Defaults without an update prompt: whatever `latestVersion` contains is spread over them.
 */
const versionRecord = {
  version: release.version,
  is_force_update: false,
  is_soft_update: false,
  title_id: 'Ada Kelvo versi baru!',
  title_en: 'A new Kelvo is here!',
  desc_id: 'Update sekarang biar beli paket makin cepat dan lancar.',
  desc_en: 'Update now to buy packages faster and more smoothly.',
};

/**
 * A function rather than a constant, because the picture's address depends on the origin of the
 * call. Both languages go out together.
 */
const changelogs = (call: Call) => ({
  changelog_id: {
    title: 'Yang baru di Kelvo',
    desc: '<li>Cek kuota jadi lebih cepat</li><li>Beli paket promo dengan sekali tap</li>',
    cta: 'Oke',
    image_illustration: sitePicture(call, 'whats-new'),
  },
  changelog_en: {
    title: "What's new in Kelvo",
    desc: '<li>Check your data faster</li><li>Buy a deal with one tap</li>',
    cta: 'Got It',
    image_illustration: sitePicture(call, 'whats-new'),
  },
});

/**
 * A title that the backend's settings mention is dropped from the built-in list first, so it can't
 * appear twice. A null entry is then filtered out of the second part as well, which removes the
 * switch altogether, whereas false still sends it as switched off.
 */
function switchesOf(world: World) {
  const { switches } = appSettingsOf(world);
  const changed = Object.entries(switches).filter(([, entry]) => entry !== null);
  // Uses `in`, since a test of the value would let the built-in entry back in for null and false.
  return [
    ...builtInSwitches.filter(({ title }) => !(title in switches)),
    ...changed.map(([title, entry]) => ({ title, android: entry, ios: entry, web: entry, middleware: entry })),
  ];
}

/**
 * Titles and descriptions are already in the caller's language here, unlike the status and version
 * records, which carry both.
 */
const entryPoints = (call: Call) => ({
  autorenewal_entry_points: { k_plan: 1, updates: 0, select_package: 1, select_topping: 1, profile: 1 },
  physical_voucher_entry_points: { k_plan: 1, profile: 1 },
  flashsale_entry_points: { k_plan: 1, updates: 1, select_package: 1, select_topping: 1 },
  label_new_profile_entry_points: { autorenewal: 1, youtube_premium: 1 },
  autorenewal_intro_title: call.inLanguage('Kuota aman terus', 'Never run out'),
  autorenewal_intro_desc: call.inLanguage('Paketmu diperpanjang otomatis.', 'Your package renews by itself.'),
  autorenewal_intro_icon: sitePicture(call, 'autorenewal-intro'),
  autorenewal_config_title: call.inLanguage('Langganan kuota, yuk!', 'Subscribe to your data!'),
  autorenewal_config_icon: sitePicture(call, 'autorenewal-entry'),
  autorenewal_usp_list: [
    ['quota', call.inLanguage('Kuota selalu ada saat kamu butuh', 'Data whenever you need it')],
    ['switch', call.inLanguage('Berhenti kapan aja', 'Stop at any time')],
    ['pay', call.inLanguage('Bayar pakai pulsa', 'Pay with your credit')],
  ].map(([name, usp_title]) => ({ usp_title, usp_image: sitePicture(call, `autorenewal-${name}`) })),
});

/**
 * The configs that `getConfig` looks up by its `key`. The type admits undefined because the key
 * comes from the query and may match nothing.
 */
const keyedConfigs = ({ origin }: Call): Record<string, object | undefined> => ({
  transfer_pulsa: { value_config: 5000 },
  quelta: { value_config: '3' },
  tnps_setting: { tnps_setting: [{ type: 'minimum_score', value: '9' }] },
  youtube_premium: { youtube_premium: [{ url: `${origin}${pathOf('URL_WEBSITE')}/video-premium` }] },
});

/**
 * The pages are set up once from `sitePictures`, but the artwork is read from disk at each fetch,
 * so a missing file shows only when its picture is asked for.
 */
export const appSettings: Feature = {
  pages: Object.fromEntries(
    Object.entries(sitePictures).map(([name, artwork]) => [
      `${pathOf('URL_WEBSITE')}/pictures/${name}.png`,
      () => file('image/png', readFileSync(path.join(__dirname, `../../src/assets/images/${artwork}.png`))),
    ]),
  ),
  open: {
    // The order of the spreads decides: `latestVersion` comes last and beats the build, the texts
    // and the changelogs. With `{ version: '1.52.0', is_force_update: true }` both platforms
    // report 1.52.0 and a forced update, and keep the remaining defaults.
    getStatus(call) {
      const { maintenanceCode: code, latestVersion } = appSettingsOf(call.world);
      return ok({
        status: platforms.map(platform => ({ platform, code, ...statusRecord })),
        version: platforms.map(platform => ({
          platform,
          build: release.versionCode[platform],
          ...versionRecord,
          ...changelogs(call),
          ...latestVersion,
        })),
      });
    },
    getFeatureStatus: ({ world }) => ok(switchesOf(world)),
    getGlobalConfigs: call => ok(entryPoints(call)),
    // Answers a bare list, not wrapped in `ok`: one record for a known key, and an empty list for
    // an unknown one, whose undefined is filtered out.
    getConfig: call => [keyedConfigs(call)[call.query.key]].filter(Boolean),
    getBadWords: () => ok(['bodoh', 'goblok', 'idiot', 'stupid']),
    getUserAgent: () =>
      ok([
        { type: 'ANDROID', user_agent: 'Mozilla/5.0 (Linux; Android 14) Mobile' },
        { type: 'IOS', user_agent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) Mobile' },
      ]),
    getPackageSetting: ({ inLanguage, origin }) =>
      ok({
        title_a: inLanguage('Promo buat kamu', 'Deals for you'),
        title_b: inLanguage('Racik paketmu sendiri', 'Build your own package'),
        title_c: inLanguage('Paket pilihan', 'Popular packages'),
        banner: sitePicture({ origin }, 'banner'),
      }),
    // Hands out the pair of ids that `submitUserConsent` expects back, both read from the same
    // state.
    getUserConsentData: ({ world }) =>
      ok({
        ...appSettingsOf(world).terms,
        title_id: 'Syarat & Ketentuan kami diperbarui',
        title_en: 'Our terms have changed',
        description_id: 'Dengan lanjut, kamu setuju dengan Syarat & Ketentuan dan Kebijakan Privasi Kelvo.',
        description_en: "By continuing, you agree to Kelvo's Terms & Conditions and Privacy Policy.",
      }),
  },
  signedIn: {
    // Both ids have to match as strings, so a numeric 1 is refused against '1'. If the terms
    // change between showing and accepting, the old pair is refused and the account's consent
    // stays as it was.
    submitUserConsent({ world, account, body }) {
      const { terms } = appSettingsOf(world);
      const isCurrent = body.terms_id === terms.terms_id && body.terms_version_id === terms.terms_version_id;
      if (!isCurrent) return refuse('these are not the current terms');
      account.user_consent = true;
      return ok({ user_consent_status: true });
    },
  },
};
