import { expect, test, withMotion } from './support';

test.use(withMotion);

test('a picture in markup is never wider than its column or than itself, and a broken one leaves its words', async ({
  app,
  page,
}) => {
  await app.open({}, '/gallery?page=composites');

  for (const name of ['Lebar', 'Kecil']) {
    const picture = page.getByRole('img', { name });
    await picture.scrollIntoViewIfNeeded();
    const misfit = () =>
      picture.evaluate(box => {
        const { naturalWidth = 0, naturalHeight = 0 } = box.querySelector('img') ?? {};
        const width = Math.min(naturalWidth, innerWidth - 48);
        return Math.hypot(box.clientWidth - width, box.clientHeight - (width * naturalHeight) / naturalWidth);
      });
    await expect.poll(misfit).toBeLessThan(1);
  }
  await expect(page.getByText('Gambar yang rusak')).toBeVisible();
});

test('cards slide into their place', async ({ app, page }) => {
  await page.setViewportSize({ width: 390, height: 1700 });
  await app.open({}, '/gallery?page=composites');
  await expect(page.getByText('0812-9876-5432')).toBeInViewport({ ratio: 1 });
});

test('a share card becomes a picture of its own size', async ({ app, page }) => {
  await app.open({}, '/gallery?page=composites');
  const card = (await page.getByTestId('ShareCard').boundingBox())!;
  await page.getByRole('button', { name: 'capture' }).click();
  const picture = page.getByTestId('CapturedCard').locator('img');
  await expect(picture).toHaveAttribute('src', /^data:image\/jpeg/);
  const shape = await picture.evaluate((image: HTMLImageElement) => image.naturalWidth / image.naturalHeight);
  expect(shape).toBeCloseTo(card.width / card.height, 1);
});
