import { waitFor } from '@testing-library/react-native';
import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import { recorder, reportAs, reportsSent } from '@test/reports';
import { resetStore } from '@test/resetStore';
import { sendTelegramReport } from '@/analytics/errorLog';
import { API } from '@/api/API';
import { CONST } from '@/config/CONST';
import { forgetUser } from '@/features/account/session';
import { getValueConfig } from '@/features/settings/remoteConfigHelper';
import { exchange } from '@/libraries/http';
import { AppRouteNavigate, AppRouteReset } from '@/navigation/reference';
import { setMsisdnTokenId, setProvider } from '@/store/slices/auth';
import { orderPackage } from '@/store/slices/order';
import { store } from '@/store/store';
import { requestGetLocation } from '@/utils/location';
import { getBearerTokenFromLocalStorage, getCiamAccessTokenFromStorage } from '@/utils/storage';
import { issueNumberTokenId } from '../../../sandbox/features/identity/state';
import { postAuthHandler } from './afterLogin';
import {
  getCiamRefreshToken,
  getSocialAccountBinding,
  submitSocialAccountBinding,
  unlinkSocialAccountBinding,
} from './bindingActions';
import { acceptCiamCallback } from './callback';
import { getCiamLogout, socmedAuth } from './identityActions';
import { getCiamProfileHandler } from './socialLogin';
import { replaceBearerToken } from './tokens';

jest.mock('@/navigation/reference');
jest.mock('@/analytics/errorLog');
jest.mock('@/features/settings/remoteConfigHelper');
jest.mock('@/utils/location');

let backend: TestBackend;
beforeEach(async () => {
  jest.clearAllMocks();
  reportAs('dev');
  backend = await startTestBackend();
});

const headers = { source: 'app', provider: 'google' };

/** Follows the link of one of the choices on the provider's page. */
async function choose(page: string, label: string) {
  const { data } = await exchange({ url: page });
  const choice = String(data)
    .split('<a ')
    .find(link => link.includes(label));
  store.dispatch(acceptCiamCallback(/href="([^"]+)"/.exec(choice ?? '')?.[1].replace('&#38;', '&') ?? ''));
}

async function logInAs(label: string) {
  store.dispatch(setProvider('google'));
  await choose(await store.dispatch(socmedAuth({ headers })), label);
  await store.dispatch(getCiamProfileHandler({}));
}

async function expectLiveSession() {
  const { bearerToken } = store.getState().profile;
  expect(backend.accounts.withToken(bearerToken ?? '')).toBeDefined();
  expect(await getBearerTokenFromLocalStorage()).toBe(bearerToken);
}

describe('a login through the provider', () => {
  it('stores the session and reports each step without a secret', async () => {
    await logInAs('Sari Wulandari');

    await expectLiveSession();
    expect(await getCiamAccessTokenFromStorage()).toBeTruthy();
    expect(Object.values(store.getState().auth).join('')).toBe('');
    expect(jest.mocked(sendTelegramReport).mock.calls.map(([{ name, msg }]) => [name, msg])).toEqual([
      ['CIAM_socmedAuth_req_android', 1],
      ...['getTokenId', 'getCode', 'getAccessToken', 'login'].flatMap(step => [
        [`CIAM_${step}_req_android`, undefined],
        [`CIAM_${step}_res_android`, 1],
      ]),
    ]);
  });

  it.each(['getCiamAuthCode', 'getCiamAccessToken', 'getCiamLogin'] as const)(
    'takes a verified number from the code step on, and goes on after a lost "%s"',
    async operation => {
      store.dispatch(setProvider('phone'));
      store.dispatch(setMsisdnTokenId(issueNumberTokenId(backend.world, '081234567890')));
      backend.failOnce(operation, { cutOff: 'before' });
      await store.dispatch(getCiamProfileHandler({}));
      expect(store.getState().popup.leftButtonTitle).toBe('button.tryAgain');
      await store.getState().popup.onPressLeft?.();

      await expectLiveSession();
      expect(store.getState().profile.phone).toBe('6281234567890');
      expect(backend.requests('getCiamTokenId')).toEqual([]);
    },
  );

  it.each([
    ['getCiamTokenId', { body: { status: 0 } }, 'getCiamTokenId_err_response'],
    ['getCiamTokenId', { cutOff: 'after' }, 'getCiamTokenId_err'],
    ['getCiamAuthCode', { body: { status: 0 } }, 'getCiamCode_err_response'],
    ['getCiamAuthCode', { notJson: true }, 'getCiamCode_err'],
    ['getCiamAccessToken', { without: ['data.refresh_token'] as string[] }, 'getCiamAccessToken_err_response'],
    ['getCiamAccessToken', { cutOff: 'after' }, 'getCiamAccessToken_err'],
    ['getCiamLogin', { body: { status: 0 } }, 'getCiamLogin_err_response'],
    ['getCiamLogin', { body: { status: 1, data: {} } }, 'getCiamLogin_err_response'],
    ['getCiamLogin', { cutOff: 'after' }, 'getCiamLogin_err'],
  ] as const)('ends in the general popup when %s answers %j', async (operation, failure, reason) => {
    backend.failOnce(operation, failure);
    await logInAs('Sari Wulandari');

    expect(store.getState()).toMatchObject({
      modal: { isShow: false },
      popup: { isShow: true, title: 'popup.title.default' },
      profile: { bearerToken: null },
    });
    expect(sendTelegramReport).toHaveBeenCalledWith({
      name: 'AuthMenu_getCiamProfileHandler_err_android',
      msg: reason,
    });
  });

  it('reports a failed request without the headers that it carries', async () => {
    jest
      .spyOn(API, 'getCiamLogin')
      .mockImplementationOnce(async payload => Promise.reject({ message: 'timeout', config: payload }));
    await logInAs('Sari Wulandari');
    await reportsSent();

    expect(sendTelegramReport).toHaveBeenCalledWith({ name: 'CIAM_getCiamLogin_err_android', msg: 'timeout' });
    expect(recorder.eventNames()).toEqual(['CIAM_login_err_android', 'AuthMenu_err_android', 'errorPopup_android']);
    expect(JSON.stringify(recorder.all())).not.toContain('Bearer');
  });

  it.each([
    [[{ name: 'redirectUrl', value: '' }], 'socmedAuth_err_response'],
    [[{ name: 'other', value: 'x' }], 'socmedAuth_err'],
  ])('leaves no attempt open when its start gives %j', async (output, reason) => {
    const earlierPage = await store.dispatch(socmedAuth({ headers }));
    backend.failOnce('ciamSocmedAuth', { body: { status: 1, data: { authId: 'new', callbacks: [{ output }] } } });

    await expect(store.dispatch(socmedAuth({ headers }))).rejects.toBe(reason);
    await choose(earlierPage, 'Sari Wulandari');
    expect(store.getState().auth).toMatchObject({ authId: 'new', redirectUrl: '' });
  });

  it("is refused with the callback of somebody else's attempt", async () => {
    const theirPage = await store.dispatch(socmedAuth({ headers }));
    store.dispatch(setProvider('google'));
    await store.dispatch(socmedAuth({ headers }));
    await choose(theirPage, 'Bima Pratama');
    await store.dispatch(getCiamProfileHandler({}));

    expect(store.getState()).toMatchObject({ popup: { isShow: true }, profile: { bearerToken: null } });
  });
});

describe('the way on after a login', () => {
  const joining = ['DASHBOARDIJOIN', 'CHOOSEPACKAGE', 'CHOOSEADDON', 'CHOOSENUMBER'];
  const stack = () => jest.mocked(AppRouteReset).mock.lastCall?.[0].routes.map(({ name }) => name);

  it.each([
    { number: 'active', isSelectBundle: true, routes: ['DASHBOARD'] },
    { number: 'pendingPayment', isSelectBundle: true, routes: ['DASHBOARDIJOIN'] },
    { number: 'paid', code: 'BIMA851', routes: ['DASHBOARDIJOIN'] },
    { number: 'pendingActivation', isSelectBundle: true, routes: ['DASHBOARDIJOIN'] },
    { number: 'registered', routes: ['DASHBOARDIJOIN'] },
    { number: 'registered', isSelectBundle: true, routes: joining },
    { number: 'registered', code: 'BIMA851', routes: joining },
    { number: 'registered', isSelectBundle: true, variant: 'variant_B', routes: joining.toSpliced(2, 1) },
  ])('%j', async ({ number, isSelectBundle, code = '', variant = '', routes }) => {
    resetStore({ referral: { code } });
    store.dispatch(orderPackage({ data: { 121: true }, price: 0 }));
    await backend.signIn(demoNumbers[number as keyof typeof demoNumbers]);
    jest.mocked(getValueConfig).mockReturnValue(variant);

    await store.dispatch(postAuthHandler({ isSelectBundle }));
    expect(stack()).toEqual(routes);
  });

  it.each([
    [{ status: 1, data: { campaigns: [] } }, false],
    [{ status: 0 }, true],
  ])('goes on to the number while a local offer is fetched again, for %j', async (body, isStillDue) => {
    resetStore({ lbo: { isRoduzSelectedLboPackage: true } });
    jest.mocked(getValueConfig).mockReturnValue('');
    await backend.signIn(demoNumbers.registered);
    jest.mocked(requestGetLocation).mockResolvedValue({ coords: { latitude: -6.9, longitude: 107.6 } });
    const answer = backend.hold('getLboCampaignRoduz', { body });

    await store.dispatch(postAuthHandler({ isSelectBundle: true }));
    expect(stack()).toEqual(joining);
    await waitFor(() => expect(store.getState().lbo.isLoading).toBe(true));
    answer();
    await waitFor(() => expect(store.getState().lbo.isLoading).toBe(false));
    expect(backend.requests('getLboCampaignRoduz')[0].body).toEqual({ lat: -6.9, long: 107.6 });
    expect(store.getState().lbo.isRoduzSelectedLboPackage).toBe(isStillDue);
  });

  it.each([
    { email: 'sari.wulandari@example.com', origin: 'PROFILE', goesBack: true },
    { email: 'bima.pratama@example.com', origin: 'PROFILE', goesBack: false },
    { email: 'sari.wulandari@example.com', origin: '', goesBack: false },
  ])('during a relink: %j', async ({ email, origin, goesBack }) => {
    resetStore({ ewallet: { relink: { isRunning: true, isCompleted: false, ewallet: null, email, origin } } });
    await backend.signIn();

    await store.dispatch(postAuthHandler());
    expect(store.getState().ewallet.relink).toMatchObject({ isRunning: goesBack, isCompleted: goesBack });
    expect((AppRouteNavigate as jest.Mock).mock.calls).toEqual(goesBack ? [['PROFILE']] : []);
    expect(stack()).toEqual(goesBack ? undefined : ['DASHBOARD']);
  });
});

describe('a linked account', () => {
  async function link(label: string) {
    const { account } = await backend.signIn();
    account.email = '';
    const profileId = String(account.id);
    await choose(await store.dispatch(getSocialAccountBinding({ headers, profileId })), label);
    await expectLiveSession();

    const { authId, redirectUrl } = store.getState().auth;
    const params = redirectUrl.slice(CONST.url.redirectUrlCIAM.length + 1);
    const linking = store.dispatch(
      submitSocialAccountBinding({ headers: { ...headers, authid: authId }, params, profileId }),
    );
    return { account, profileId, linking };
  }

  it('keeps the session alive through linking, refreshing and unlinking', async () => {
    const { account, profileId, linking } = await link('Pakai akun baru');
    await linking;
    expect(account.email).toMatch(/^nadia/);
    await expectLiveSession();

    const tokens = await store.dispatch(getCiamRefreshToken({ profileId }));
    expect(await getCiamAccessTokenFromStorage()).toBe(tokens.access_token);
    await expectLiveSession();

    await store.dispatch(unlinkSocialAccountBinding({ headers, profileId }));
    expect(account.email).toBe('');
    await expectLiveSession();
  });

  it('keeps the token that a refusal brings', async () => {
    const { linking } = await link('Bima Pratama');
    await expect(linking).rejects.toMatchObject({ status: 0, code: 409 });
    await expectLiveSession();
  });

  it('keeps the token of a start that names no page', async () => {
    const { account } = await backend.signIn();
    backend.failOnce('getSocialAccountBinding', { without: ['data.callbacks'] });

    await expect(store.dispatch(getSocialAccountBinding({ headers, profileId: `${account.id}` }))).rejects.toThrow();
    await expectLiveSession();
  });
});

describe('logging out', () => {
  it('ends the session at the provider, and goes on when that fails', async () => {
    await backend.signIn();
    backend.failOnce('getCiamLogout', { cutOff: 'before' });

    await expect(store.dispatch(getCiamLogout({ headers }))).resolves.toBe('getCiamLogout_err');
    await expect(store.dispatch(getCiamLogout({}))).resolves.toBe('getCiamLogout_err_response');
    await expect(store.dispatch(getCiamLogout({ headers }))).resolves.toMatchObject({ status: 1 });
    await expect(API.getProfile()).resolves.toMatchObject({ status: 1003 });
  });

  it('is not undone by a token that was still being sealed', async () => {
    await backend.signIn();
    await Promise.all([replaceBearerToken('1001', 'fresh'), store.dispatch(forgetUser())]);
    expect(await getBearerTokenFromLocalStorage()).toBeFalsy();
  });
});
