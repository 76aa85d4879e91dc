import { demoNumbers } from '../sandbox/kit';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { demoIdentity } from './support/activation';
import { holdUp, keptPhotos, savePhoto, takePhoto } from './support/camera';
import { button } from './support/presses';

test('a scanned ID card fills in the number without a shutter, and leaves no picture', async ({ app, page }) => {
  await app.signIn(demoNumbers.paid);
  await app.go('IDENTITYREGISTRATION');
  await page
    .getByTestId('Identity-nik')
    .locator('xpath=ancestor::*[.//*[@role="button"]][1]')
    .getByRole('button')
    .click();
  await holdUp(app, { text: 'NIK : 3273010101010001' });
  await expect(page.getByTestId('StillPicture')).toBeVisible();

  await holdUp(app, { text: 'NIK : 3l74O557O899OOO3' });
  const [first] = await keptPhotos(app);
  await button(page, texts['button.retake'].id).click();
  await expect.poll(() => keptPhotos(app)).toEqual([expect.not.stringContaining(first)]);
  await savePhoto(page);

  await app.expectStack('DASHBOARDIJOIN', 'IDENTITYREGISTRATION');
  await expect(page.getByTestId('Identity-nik')).toHaveValue(demoIdentity.nik);
  expect(await keptPhotos(app)).toEqual([]);
});

test('a number that was changed after its scan is scanned again', async ({ app, page }) => {
  await app.signIn(undefined, { camera: { text: `NIK : ${demoIdentity.nik}` } });
  await app.go('REQUESTDOCUMENT');
  const field = page.getByTestId('ChangeSimInputKtp');
  for (const mistyped of ['', '3174']) {
    await field.fill(mistyped);
    await app.go('SCANKTP');
    await savePhoto(page);
    await app.expectPage('REQUESTDOCUMENT');
    await expect(field).toHaveValue(demoIdentity.nik);
  }
});

test('only the last saved photo has a file, and none once the user is forgotten', async ({ app, page }) => {
  await app.signIn(undefined, { camera: { fails: true } });
  await app.go('TAKEPHOTOSQUARE', { guideType: 'SIM' });
  await page.getByTestId('Shutter').click();
  await app.call('camera.set', { fails: false });
  await takePhoto(page);
  await app.go('TAKEPHOTOSQUARE', { guideType: 'SIM' });
  await takePhoto(page);
  await app.go('SELFIEFOTOKTP');
  await page.getByTestId('Shutter').click();
  await expect(page.getByTestId('StillPicture')).toBeVisible();
  await app.pressBack();
  await app.expectStack('DASHBOARD');

  const { imgSIM, imgKTP, imgSelfieWithKTP } = (await app.state()).simcard;
  expect([imgKTP, imgSelfieWithKTP]).toEqual([null, null]);
  expect(await keptPhotos(app)).toEqual([imgSIM?.uri]);
  await app.dispatch('forgetUser');
  expect(await keptPhotos(app)).toEqual([]);
});

test('the barcode screen waits for one prompt, notices a later grant, and reads once', async ({ app, page }) => {
  await app.signIn(undefined, { permissions: { camera: 'unanswered' }, camera: { code: '8962-1000' } });
  await app.go('PROFILE');
  await app.go('SCANBARCODE');
  await page.getByTestId('CloseCamera').click();
  await expect(page.getByTestId('CameraDenied')).toHaveCount(0);
  await app.go('SCANBARCODE');
  await button(page, texts['button.openSettings'].id).click();
  await expect.poll(() => app.call('systemSettings.opened')).toEqual(['app']);
  expect((await app.call<string[]>('permissions.asked')).filter(kind => kind === 'camera')).toHaveLength(1);

  await app.call('permissions.set', { camera: 'blocked' });
  await app.call('permissions.set', { camera: 'granted' });
  await expect(page.getByTestId('screen-ScanBarcode')).toHaveCount(0);
  await app.expectStack('DASHBOARD', 'PROFILE');
  expect((await app.state()).activation.serialNumber).toBe('8962-1000');
});
