import { demoNumbers } from '../sandbox/demoAccounts';
import { stampsOf } from '../sandbox/features/stamps/ledger';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { forumWindow, openHub, receiveCommunityLink } from './support/community';
import { pullToRefresh } from './support/scrolling';

test('nobody joins without the terms, also when they fail to load at first', async ({ app, page, backend }) => {
  await app.signIn();
  backend.failOnce('getTnCKelvoSpace', { body: { status: 0 } });
  await openHub(app);
  await expect.poll(async () => (await app.state()).kelvospace.info.badges.title).toBeDefined();
  await pullToRefresh(page.getByTestId('screen-KelvoSpace'));
  await page.getByTestId('CommunityCancel').click();
  await app.expectPage('ENTERTAINMENT');
  expect(backend.requests('getProfileVanilla')).toEqual([]);

  await page.getByTestId('KtainmentMenu').click();
  await page.getByTestId('space-2').click();
  await page.getByTestId('CommunityAgree').click();
  await page.getByTestId('CommunityContinue').click();
  await expect(page.getByTestId('SpaceName')).toHaveText('Sari Wulandari');
  await expect(page.getByTestId('SpaceLeader')).toHaveCount(5);
});

test('a linked thread opens for somebody who has to join first', async ({ app, page }) => {
  await app.signIn();
  await openHub(app, `${app.origin}/forum/discussion/202`);
  await page.getByTestId('CommunityAgree').click();
  await page.getByTestId('CommunityContinue').click();
  await expect(forumWindow(app).getByRole('heading')).toContainText('Roaming');

  await forumWindow(app).getByRole('link').click();
  await expect(forumWindow(app).getByRole('heading')).toHaveText('KelvoSpace');
  await expect(forumWindow(app).getByText('Hai, Sari Wulandari!')).toBeVisible();

  await app.call('inAppBrowser.close');
  await app.go('KELVOSPACEDETAIL');
  await expect(page.frameLocator('iframe').getByText('Hai, Sari Wulandari!')).toBeVisible();
});

test('a pull that brings no threads says so, and leaves those that are there', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.active).is_join_vanilla = true;
  await app.signIn();
  await openHub(app);
  const thread = page.getByTestId('Thread-101').first();
  await expect(thread).toBeVisible();
  for (const list of ['getTopThread', 'getHighlightThread'] as const) backend.failOnce(list, { cutOff: 'before' });
  await pullToRefresh(page.getByTestId('screen-KelvoSpace'));
  await expect(page.getByText(texts['load.notRefreshed'].id)).toBeVisible();
  await expect(thread).toBeVisible();
});

test('closing the prompt for an e-mail address leaves the page', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.active).email = '';
  await app.signIn();
  await openHub(app);
  const close = page.getByTestId('socialBinding').getByRole('button').first();
  await expect(close).toBeVisible();
  await app.call('links.receive', 'https://kelvo.example/deeplink?type=navigate&page=profile');
  await app.expectPage('PROFILE');
  await close.click();
  await expect(close).toBeHidden();
  await app.expectPage('PROFILE');

  await app.pressBack();
  await close.click();
  await app.expectStack('DASHBOARD');
  expect(backend.requests('getProfileVanilla')).toEqual([]);
});

test('a guest sees the sample, and is asked to join at a tap', async ({ app, page }) => {
  await app.start({ device: { language: 'id' } });
  await page.getByRole('button', { name: texts['guestMode.button.try'].id, exact: true }).click();
  await app.expectPage('THELATESTGUEST');
  await app.go('KTAINMENTDETAILGUEST', { screen: 'KELVOSPACEGUEST' });
  await expect(page.getByTestId('SpaceName')).toHaveText('Mode Tamu');
  await expect(page.getByTestId('SpaceLeader')).toHaveCount(5);
  await page.getByTestId('Thread-101').click();
  await expect(page.getByText(texts['guestMode.popup.title'].id)).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test.describe('a member', () => {
  test.beforeEach(({ backend }) => {
    backend.accounts.get(demoNumbers.active).is_join_vanilla = true;
  });

  test('reads a thread in the forum, and earns its stamps on closing it', async ({ app, page, backend }) => {
    await app.signIn();
    await openHub(app);
    await expect(page.getByTestId('Thread-101').getByTestId('AmountKstamp')).toContainText('10');
    await page.getByTestId('Thread-101').click();
    await expect(forumWindow(app).getByRole('heading')).toHaveText('5 cara biar kuota awet sebulan');
    await expect(forumWindow(app).getByText('Hai, Sari Wulandari!')).toBeVisible();
    expect(backend.requests('submitMission')).toEqual([]);

    await app.call('inAppBrowser.close');
    await expect.poll(async () => (await app.state()).kelvospace.thread.highlight[0].missionStatus).toBe(1);
    expect(stampsOf(backend.accounts.get(demoNumbers.active))[0]).toMatchObject({ code: 'S02', itemId: '101' });
    expect((await app.state()).modal).toMatchObject({ isShow: true, content: 'PopupMission' });
  });

  test('follows a linked thread once, and only on the forum', async ({ app, page, backend }) => {
    const opened = () => app.call<string[]>('inAppBrowser.opened');
    await app.signIn();
    await app.go('KELVOSPACE', { url: `${app.origin}/forum/discussion/202` });
    await expect(forumWindow(app).getByRole('heading')).toContainText('Roaming');
    await app.call('inAppBrowser.close');
    await expect(page.getByTestId('Thread-202').getByTestId('AmountKstamp')).toBeAttached();

    await page.getByTestId('SpaceKstampInfo').click();
    await app.expectPage('REDEEMKSTAMP');
    await app.go('KELVOSPACE');
    await expect.poll(() => backend.requests('getTopThread').length).toBe(2);
    expect(backend.requests('getUrlLoginVanilla')).toHaveLength(1);

    await app.call('navigation.AppRoutePush', 'KELVOSPACE', { url: 'https://evil.example/discussion/202' });
    await expect.poll(async () => (await opened()).length).toBe(2);
    expect((await opened())[1]).not.toContain('target');
  });

  test('comes to the forum itself by a link without a thread', async ({ app }) => {
    const opened = () => app.call<string[]>('inAppBrowser.opened');
    await app.signIn();
    await receiveCommunityLink(app, `${app.origin}/forum/discussion/202`);
    await expect(forumWindow(app).getByRole('heading')).toContainText('Roaming');
    await app.call('inAppBrowser.close');
    await receiveCommunityLink(app);
    await expect.poll(async () => (await opened()).length).toBe(2);
    expect((await opened())[1]).not.toContain('discussion');
  });

  test('goes to a section by its chip, back to the top by a second tap, and out by the arrow', async ({
    app,
    page,
  }) => {
    await app.signIn();
    await openHub(app);
    const [board, chip] = [page.getByTestId('SpaceLeaderboard'), page.getByTestId('chip-space-leaderboard-6')];
    await board.waitFor();
    await expect(board).not.toBeInViewport();
    await chip.click();
    await expect(board).toBeInViewport({ ratio: 0.9 });
    await chip.click();
    await expect(page.getByTestId('SpaceName')).toBeInViewport();
    await expect(chip).toHaveAttribute('aria-selected', 'false');

    await page.getByTestId('screen-KTainmentDetail').getByTestId('ArrowBackBtn').click();
    await app.expectStack('DASHBOARD');
  });
});

test('a linked thread stays away from whoever has gone on meanwhile', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.active).is_join_vanilla = true;
  await app.signIn();
  await app.go('FAQ');
  const late = backend.hold('getProfileVanilla');
  await receiveCommunityLink(app, `${app.origin}/forum/discussion/202`);
  await expect(page.getByTestId('Loading')).toBeVisible();
  await app.go('TOPUPPAGE');
  await expect(page.getByTestId('Loading')).toBeHidden();
  late();
  await page.waitForTimeout(500);
  await expect(page.locator('iframe')).toHaveCount(0);

  await receiveCommunityLink(app, `${app.origin}/forum/discussion/202`);
  await expect(forumWindow(app).getByRole('heading')).toContainText('Roaming');
});
