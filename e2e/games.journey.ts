import { demoNumbers } from '../sandbox/demoAccounts';
import { stampsOf } from '../sandbox/features/stamps/ledger';
import { expect, test } from './support';

const portal = 'iframe[title="In-app browser"]';

test('the portal knows the player; playing earns once, and a finished level counts at once', async ({
  app,
  page,
  backend,
}) => {
  const earned = () => stampsOf(backend.accounts.get(demoNumbers.active)).filter(({ itemId }) => itemId === 'cat');
  await app.signIn();
  await app.go('KTAINMENT');
  await page.getByTestId('Game-cat').click();

  const game = page.frameLocator(portal);
  await expect(game.getByText('Hai, Sari Wulandari!')).toBeVisible();
  for (let caught = 1; caught <= 10; caught += 1) {
    await game.locator('#hero').dispatchEvent('pointerdown');
    if (caught < 10) await expect(game.locator('#score')).toHaveText(`${caught} / 10`);
  }
  await expect(game.locator('#score')).toContainText('+20 kStamp');
  expect(earned().map(({ code }) => code)).toEqual(['G02']);

  await app.call('inAppBrowser.close');
  await expect.poll(async () => (await app.state()).modal.content).toBe('PopupMission');
  expect(earned().map(({ code }) => code)).toEqual(['G01', 'G02']);
  await expect.poll(async () => (await app.state()).game.list[1].isHasSubmitMission).toEqual({ G01: true, G02: true });
  await expect(page.getByTestId('HubStamps')).toHaveText('1.280');

  await app.dispatch('setModalMission', false);
  await page.getByTestId('Game-cat').click();
  await expect(game.getByText('Hai, Sari Wulandari!')).toBeVisible();
  const profiles = backend.requests('getKstampProfile').length;
  await app.call('inAppBrowser.close');
  await expect.poll(() => backend.requests('getKstampProfile').length).toBeGreaterThan(profiles);
  expect(backend.requests('submitMission')).toHaveLength(1);
});

test('a press asks for a portal that failed to load, and without an in-app browser the games have a window', async ({
  app,
  page,
  backend,
}) => {
  const recover = backend.fail('miniGame', { body: { status: 0 } });
  await app.signIn(demoNumbers.active, { inAppBrowser: { isAvailable: false } });
  await app.go('KTAINMENT');
  await expect(page.getByTestId('Hub-mini-games').getByTestId('LoadLost')).toBeVisible();
  await page.getByTestId('KtaintmentDetailBtn-mini-games').click();
  await page.getByTestId('popup').getByRole('button').first().click();
  recover();
  const playIn = async (button: string) => {
    await page.getByTestId(button).click();
    const window = page.frameLocator('[role=dialog] iframe');
    await expect(window.getByText('Hai, Sari Wulandari! Mau main apa?')).toBeVisible();
    await app.pressBack();
    await expect.poll(async () => (await app.state()).modal.content).toBe('PopupMission');
    await app.dispatch('setModalMission', false);
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  await playIn('KtaintmentDetailBtn-mini-games');
  await app.go('KTAINMENTDETAIL');
  await playIn('MiniGame');

  await app.go('DASHBOARD');
  await app.call('links.receive', `kelvo://deeplink?type=minigame&baseUrl=${app.origin}/games`);
  await expect(page.frameLocator('[role=dialog] iframe').getByText('Mau main apa?')).toBeVisible();
});
