import sharp from 'sharp';
import { expect, test } from './support';

test('a page opens over the app and the back key closes only the page', async ({ app, page }) => {
  await app.start();
  const stack = await app.stack();
  const left = app.call('func.openInAppBrowser', `${app.origin}/site/privacy-policy`);
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Kebijakan Privasi' })).toBeVisible();

  await app.pressBack();
  expect(await left).toEqual({ type: 'cancel' });
  await expect(page.locator('iframe')).toHaveCount(0);
  await app.expectStack(...stack);
});

test('a chosen picture is cropped to size, and a refused camera gives nothing', async ({ app, page }) => {
  await app.open({ permissions: { camera: 'blocked' } });
  const buffer = await sharp({ create: { width: 900, height: 600, channels: 3, background: 'teal' } })
    .png()
    .toBuffer();
  page.once('filechooser', chooser => chooser.setFiles({ name: 'me.png', mimeType: 'image/png', buffer }));

  const picked = await app.call<{ path: string }>('func.openImageGallery');
  expect(picked).toMatchObject({ mime: 'image/png', size: buffer.length });
  const crop = { path: picked.path, width: 300, height: 300, includeBase64: true };
  const { data } = await app.call<{ data: string }>('func.openImageCropper', crop);
  expect(await sharp(Buffer.from(data, 'base64')).metadata()).toMatchObject({ width: 300, height: 300 });

  expect(await app.call('func.openCamera')).toBeNull();
});

test('the connection follows the browser, and the position its switch', async ({ app, context }) => {
  await app.open({ connection: { type: 'cellular' }, position: { latitude: -6.9, isEnabled: false } });
  await expect(app.call('func.requestGetLocation', { showLocationDialog: false })).rejects.toThrow('switchedOff');
  expect(await app.call('func.requestGetLocation')).toMatchObject({ coords: { latitude: -6.9 } });

  expect(await app.call('func.isCelluler')).toBe(true);
  await context.setOffline(true);
  await expect.poll(() => app.call('func.isCelluler')).toBe(false);
});
