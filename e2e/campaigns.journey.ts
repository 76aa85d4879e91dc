import { campaignsOf } from '../sandbox/features/campaigns';
import { demoCampaigns } from '../sandbox/features/campaigns/campaigns';
import type { CampaignItem } from '../src/store/slices/campaign';
import { expect, test, type App } from './support';

const card = ({ page }: App, key: string) => page.getByTestId(`Campaign-${key}`);

test('a campaign leads into the app, to a web page or out of the app', async ({ app, page }) => {
  await app.signIn();
  await app.go('CAMPAIGNLIST');
  await card(app, demoCampaigns.inApp).click();
  await expect(page.getByTestId('screen-CampaignDetail')).toContainText('100 hadiah');
  await page.getByTestId('CampaignContinue').click();
  await app.expectStack('DASHBOARD', 'CAMPAIGNLIST', 'CAMPAIGNDETAIL', 'TOPUPPAGE');
  await app.pressBack();
  await app.expectStack('DASHBOARD', 'CAMPAIGNLIST', 'CAMPAIGNDETAIL');
  await app.pressBack();

  await card(app, demoCampaigns.game).click();
  // The second of a double tap, while the page still slides in.
  await card(app, demoCampaigns.game).dispatchEvent('click');
  const webPage = page.getByTestId('screen-CampaignWebView');
  await expect(webPage.frameLocator('iframe').getByRole('heading')).toHaveText('Maraton Streamora');
  await webPage.getByTestId('Notificationid').click();
  await app.expectStack('DASHBOARD', 'CAMPAIGNLIST');

  // An update card has opened the same page without the list beneath.
  await app.dispatch('setCampaignDetail', {
    destination: `${app.origin}/site/campaigns/id/layar-tancap`,
  } as CampaignItem);
  await app.go('DASHBOARD');
  await app.go('CAMPAIGNWEBVIEW');
  await app.go('CAMPAIGNLIST');
  await card(app, demoCampaigns.game).click();
  await app.expectStack('DASHBOARD', 'CAMPAIGNWEBVIEW', 'CAMPAIGNLIST', 'CAMPAIGNWEBVIEW');
  await expect(webPage.last().frameLocator('iframe').getByRole('heading')).toHaveText('Maraton Streamora');
  await app.pressBack();
  await app.expectStack('DASHBOARD', 'CAMPAIGNWEBVIEW', 'CAMPAIGNLIST');

  const outside = page.waitForEvent('popup');
  await card(app, demoCampaigns.outside).click();
  await expect((await outside).getByRole('heading')).toContainText('Lomba Foto');
});

test('an outside address that nothing may open says so, and the list stays', async ({ app, page, backend }) => {
  const campaign = campaignsOf(backend.world).find(({ key }) => key === demoCampaigns.outside)!;
  await app.signIn();
  for (const destination of ['unknownapp://contest', 'java\tscript:alert(1)']) {
    campaign.destination = destination;
    await app.go('CAMPAIGNLIST');
    await card(app, campaign.key).click();
    await expect(page.getByText('cannot open URL')).toBeVisible();
    await expect(page.getByText('cannot open URL')).toBeHidden();
    await app.expectStack('DASHBOARD', 'CAMPAIGNLIST');
    await app.pressBack();
    await app.expectStack('DASHBOARD');
  }
});

test('a link opens its campaign once', async ({ app, page }) => {
  await app.signIn();
  await app.call('links.receive', `kelvo://deeplink?type=campaign&campaignType=${demoCampaigns.web}`);
  await app.expectStack('DASHBOARD', 'CAMPAIGNLIST', 'CAMPAIGNDETAIL');
  await expect(page.getByTestId('screen-CampaignDetail')).toContainText('Layar Tancap');
  await page.getByTestId('screen-CampaignDetail').getByTestId('ArrowBackBtn').click();
  await expect(card(app, demoCampaigns.web)).toBeVisible();
  await app.expectStack('DASHBOARD', 'CAMPAIGNLIST');
});

test('a link waits when the list is lost, unless its campaign is held or another one is opened', async ({
  app,
  page,
  backend,
}) => {
  const follow = (key: string) => app.call('links.receive', `kelvo://deeplink?type=campaign&campaignType=${key}`);
  const lost = page.getByTestId('screen-CampaignList').getByTestId('LoadLost');
  await app.signIn();
  const [hidden] = campaignsOf(backend.world).splice(
    campaignsOf(backend.world).findIndex(({ key }) => key === demoCampaigns.inApp),
    1,
  );
  await app.go('CAMPAIGNLIST');
  await expect(card(app, demoCampaigns.web)).toBeVisible();
  await app.pressBack();
  campaignsOf(backend.world).push(hidden);

  const lift = backend.fail('getCampaignList', { cutOff: 'before' });
  await follow(demoCampaigns.web);
  await app.expectStack('DASHBOARD', 'CAMPAIGNLIST', 'CAMPAIGNDETAIL');
  await app.pressBack();
  await app.pressBack();

  await follow(hidden.key);
  await expect(lost).toBeVisible();
  await card(app, demoCampaigns.web).click();
  await app.expectPage('CAMPAIGNDETAIL');
  await app.pressBack();
  await expect(lost).toBeHidden();
  await app.pressBack();

  await follow(hidden.key);
  await expect(lost).toBeVisible();
  lift();
  await lost.getByRole('button').click();
  await expect(page.getByTestId('screen-CampaignDetail')).toContainText('100 hadiah');
});
