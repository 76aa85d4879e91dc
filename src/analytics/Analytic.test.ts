import { readdirSync } from 'node:fs';
import { paramsOf, recorder, reportAs, reportLines, reportsSent } from '@test/reports';
import { Analytic } from './Analytic';

jest.mock('@/libraries/device', () => ({ getUniqueId: async () => 'device-1' }));

const firebaseLines = () => reportLines('firebase').map(line => line.replace('firebase ', ''));
const song = { song_id: 4, song_title: 'Pagi', timestamp: 'now' };
const balances = { credit: '5000', quota: '2 GB' };

beforeEach(() => reportAs('prod'));
afterEach(() => jest.useRealTimers());

test('the screen view comes first, and the event keeps the parameters it was given', () => {
  const search = { query: 'kuota' };
  Analytic.onPressHelpSearchKeyword(search);
  search.query = 'changed';

  expect(firebaseLines()).toEqual(['screen Help', 'event help_searchKeyword']);
  expect(paramsOf('firebase', 'help_searchKeyword')).toEqual({ query: 'kuota' });
});

test('outside production only the agreed handlers report', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  reportAs('dev');
  const helpers = ['setCurrentScreen', 'initFirebase', 'onDidMountPaymentConfirmationPage'];
  const reporting: string[] = [];
  for (const [name, handler] of Object.entries(Analytic)) {
    if (helpers.includes(name)) continue;
    recorder.clear();
    (handler as (record: object) => void)({ type: 'total' });
    for (let turn = 0; turn < 10; turn++) await Promise.resolve();
    if (recorder.all().length > 0) reporting.push(name);
  }

  expect(reporting.sort()).toEqual([
    'onBackCekJaringan1',
    'onErrorOtp',
    'onErrorResponseAPI',
    'onLoadPromoCode',
    'onNotificationSurvey',
    'onSubmitPressed',
    'voucherCodeNotFound',
  ]);
  recorder.clear();
  Analytic.onBackCekJaringan1();
  expect(firebaseLines()).toEqual(['screen Network Check']);
});

test('no two groups use the same handler name', () => {
  const groupFiles = readdirSync(`${__dirname}/events`);
  const names = groupFiles.flatMap(file =>
    Object.entries(jest.requireActual<Record<string, object>>(`./events/${file}`))
      .filter(([name]) => name.startsWith('analytic'))
      .flatMap(([, group]) => Object.keys(group)),
  );

  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
  expect(Object.keys(Analytic)).toEqual(expect.arrayContaining(names));
});

test.each<[() => void, string[], object?]>([
  [
    () => Analytic.onClickOtp({ isLogin: true, isResend: true }),
    ['screen Login MSISDN', 'event resend_signUp_OTP_click'],
  ],
  [
    () => Analytic.onErrorOtp({ isLogin: true, type: 'validation' }),
    ['screen OTP', 'event wrong_login_OTP_limit_load'],
    {},
  ],
  [() => Analytic.onPressAuthButton({}), ['event signUp_google_rOduz_click']],
  [() => Analytic.onPressAuthButton({ isLogin: true, socmedService: 'Kelvo' }), ['event login_Kelvo_click']],
  [() => Analytic.onAuthSuccess(), ['event login_success']],
  [() => Analytic.onActiveOnboardingScreen(), ['screen Welcome Page 1', 'event welcome_page1_screenView']],
  [
    () => Analytic.onPressTopUpData({ ...balances, activePage: 'updates' }),
    ['screen DS_TabUpdates', 'event updates_remainingQuota_click'],
    { quota: '2 GB' },
  ],
  [() => Analytic.onPressTopUpCredit({ ...balances, activePage: 'zavez' }), ['event buyCredit_icon_click'], {}],
  [() => Analytic.onPressNavigateKtainment('video'), ['screen KTainment', 'event KTainment_play_click']],
  [
    () => Analytic.onPressMixtapeClick({ ...song, type: 'play', typeMixtape: 'fill' }),
    ['event MixtapePlay_click', 'screen KTainment', 'event KT_MixtapePlay_click'],
    song,
  ],
  [
    () => Analytic.onPressMixtapeClick({ ...song, type: 'link' }),
    ['screen KTainment', 'event KTPlay_MixtapeProvider_click'],
  ],
  [() => Analytic.onPressMixtapeClick({ ...song, type: 'stop' }), ['screen KTainment', 'event pause_music_click']],
  [() => Analytic.onPressFilterDiscoverAll('article'), ['screen DiscoverAll', 'event DSCALL_ArticleFilter_click']],
  [
    () => Analytic.onPressSeeAllDiscoverSection(' Komik populer!'),
    ['screen Discover', 'event KTDSC_KomikPopuler_seeAll'],
  ],
  [() => Analytic.onPressSeeAllDiscoverSection(''), ['screen Discover', 'event KTDSC__seeAll']],
  [() => Analytic.Campaign(''), []],
  [
    () => Analytic.userClickCoachmarkZavez({ typeButton: 'prev' }),
    ['screen GMTabZavez', 'event GM_CMark_Zavez_prev'],
    {},
  ],
  [() => Analytic.onCloseNmPage(), ['screen Pantau Jaringan', 'event back_pantauJaringan_click'], { toggle: 'Off' }],
])('chosen and built names, case %#', (...[report, lines, params]) => {
  report();
  expect(firebaseLines()).toEqual(lines);
  if (params) expect(recorder.events().at(-1)?.params).toEqual(params);
});

test.each([
  ['0', 'add_to_cart_package_vOdazo'],
  ['', 'add_to_cart_package_vOdazo'],
  [undefined, 'add_to_cart_package_vOdazo'],
  ['17', 'add_to_cart_PBTL_vOdazo'],
])('a package of campaign %p is reported as %s', (package_campaignId, name) => {
  const item = { package_id: '1', package_price: '1', package_validity: '1', package_variant: '', package_promo: 'No' };
  Analytic.onSelectPackageVODAZO({ ...item, package_campaignId });
  expect(recorder.eventNames()).toEqual([name]);
});

test.each<[() => void, object[]]>([
  [() => Analytic.onLoadSurvey(), [{ timestamp: '07/03/2024 14:05:09' }]],
  [() => Analytic.onLboLoadUpdate('Jakarta'), [{ timestamp: '14:05:09 07:03:24', map: 'Jakarta' }]],
  [
    () => Analytic.onPressPlayTopPodcast({ id: 3, albumTitle: 'Sore' }),
    [{ podcast_id: 3, podcast_title: 'Sore', timestamp: '07:03:24 14:05:09' }],
  ],
  [
    () => Analytic.onLoadWebViewKelvoSpace(),
    [{ date_and_time: '07/03/24 14:05:09' }, { time: '14:05:09', date: '07/03/24' }],
  ],
])('each group has its own time stamp, case %#', (report, params) => {
  jest.useFakeTimers({ now: new Date(2024, 2, 7, 14, 5, 9) });
  report();
  expect(recorder.events().map(event => event.params)).toEqual(params);
});

test('the login type of a login outlives that of the profile, though nobody waits for the identification', async () => {
  void Analytic.initFirebase({ id: 7, source: 'ciam', accountStatus: 'activated' });
  Analytic.onLoginSuccess(7, 'google');
  await reportsSent();

  const reports = recorder.all();
  expect(reports[0]).toMatchObject({ kind: 'user', name: '7' });
  expect(reports.find(({ kind }) => kind === 'userProperties')?.params).toEqual({
    user_id: '7',
    device_id: 'device-1',
    login_type: 'ciam',
    account_status: 'activated',
  });
  expect(reports.slice(-2)).toMatchObject([
    { name: 'login_type', params: { value: 'google' } },
    { name: 'login', params: { method: 'google' } },
  ]);
});
