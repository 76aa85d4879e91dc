import type { Page } from '@playwright/test';
import { expect, test, type App } from './support';

async function visit(app: App, route: string, params: object) {
  await app.open();
  await expect.poll(app.stack).not.toEqual([]);
  await app.call('navigation.AppRouteReset', { routes: [{ name: 'HTMLVIEWPAGE' }, { name: route, params }] });
}

const siteOf = (page: Page) => page.getByTestId('webView').contentFrame();

test('the web page follows links, and the back key leaves it at once', async ({ app, page }) => {
  await visit(app, 'WEBVIEWPAGE', { uri: `${app.origin}/site`, isUnlockOrientation: true });
  await siteOf(page).getByRole('link', { name: 'Kebijakan Privasi' }).click();
  await expect
    .poll(() => app.call('webView.reached'))
    .toEqual([`${app.origin}/site`, `${app.origin}/site/privacy-policy`]);
  expect(await app.call('orientation.mayRotate')).toBe(true);

  await app.pressBack();
  await app.expectStack('HTMLVIEWPAGE');
  await expect.poll(() => app.call('orientation.mayRotate')).toBe(false);
});

test('what is no web address opens the site, and the cross closes it', async ({ app, page }) => {
  await visit(app, 'WEBVIEWPAGE', { uri: 'javascript:alert(1)' });
  await expect(siteOf(page).getByRole('heading').first()).toHaveText('Kelvo');
  await page.getByTestId('Notificationid').click();
  await app.expectStack('HTMLVIEWPAGE');
});

test("a page hands over an app's address, by link or by message", async ({ app, page }) => {
  await page.route('**/hand-over', route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<a href="tel:123">Call</a> <button onclick="parent.postMessage({ kelvoOpen: 'sms:456' }, '*')">Write</button>`,
    }),
  );
  await visit(app, 'WEBVIEWPAGE', { uri: `${app.origin}/hand-over` });
  await siteOf(page).getByText('Call').click();
  await siteOf(page).getByText('Write').click();
  await expect.poll(() => app.call('links.opened')).toEqual(['tel:123', 'sms:456']);
});

test('a page that failed can be tried again', async ({ app, page }) => {
  await visit(app, 'WEBVIEWPAGE', {});
  await expect(page.getByTestId('Loading')).toBeHidden();
  await expect(siteOf(page).getByRole('heading').first()).toBeVisible();
  await app.call('webView.fail');
  await page.getByTestId('WebViewRetry').click();
  await expect(page.getByTestId('WebViewRetry')).toBeHidden();
  await siteOf(page).getByRole('link', { name: 'Syarat dan Ketentuan' }).click();
});

test('the HTML page draws text, pictures and videos, and nothing else', async ({ app, page }) => {
  const asked: string[] = [];
  page.on('request', request => asked.push(request.url()));
  await visit(app, 'HTMLVIEWPAGE', {
    title: 'Ketentuan Kami',
    translateTitle: false,
    content: `<p>Per\nsetujuan</p><script>throw new Error('ran')</script><img><img src="/sites/default/a.png">
      <iframe src="https://www.youtube.com/embed/abcdefghijk"></iframe><iframe src="https://ads.example/x"></iframe>
      <p><a href="https://kelvo.example">Tautan</a></p>`,
  });

  await expect(page.getByRole('heading', { name: 'Ketentuan Kami' })).toBeVisible();
  await expect(page.getByText('Persetujuan')).toBeVisible();
  await expect(page.locator('iframe')).toHaveAttribute('src', `${app.origin}/site/embed/abcdefghijk`);
  await expect.poll(() => asked).toContain(`${app.origin}/site//sites/default/a.png`);
  await page.getByText('Tautan').click();
  expect(page.context().pages()).toHaveLength(1);
});

test('a picture that fails leaves its alternative text, or nothing', async ({ app, page }) => {
  await visit(app, 'HTMLVIEWPAGE', {
    content: '<img src="/media/gone.png" alt="Peta gerai"><img src="/media/lost.png"><p>Sampai jumpa</p>',
  });
  const screen = page.getByTestId('screen-HTMLViewPage').last();
  await expect(screen.getByText('Peta gerai')).toBeVisible();
  await expect(screen.locator('[role=img]')).toHaveCount(0);

  await app.open({}, '/gallery?page=texts');
  await expect(page.getByText('Peta lokasi gerai')).toBeVisible();
  await expect(page.getByTestId('img')).toHaveCount(1);
});
