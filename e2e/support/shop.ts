import type { Page } from '@playwright/test';

export const packageCard = (page: Page, id: string) =>
  page
    .getByTestId(new RegExp(`^(VodazoPackageBtn|VodazoPromoPackageBtn|Buttontearing)${id}$`))
    .filter({ visible: true });

export const basketTotal = (page: Page) => page.getByTestId('FooterTotal').filter({ visible: true });

export const checkOut = (page: Page) => page.getByTestId('CheckOutBtn').filter({ visible: true }).click();

/** Drags a slider of the build-your-own sheet to one of its ends. */
export async function slideToEnd(page: Page, slider: 'data' | 'validity', end: 'least' | 'most') {
  await page
    .getByTestId('CreatePackage')
    .getByRole('slider')
    .nth(slider === 'data' ? 0 : 1)
    .hover();
  const box = await page
    .getByTestId('CreatePackage')
    .getByRole('slider')
    .nth(slider === 'data' ? 0 : 1)
    .boundingBox();
  await page.mouse.down();
  await page.mouse.move(end === 'least' ? 10 : page.viewportSize()!.width - 10, box!.y + 20, { steps: 4 });
  await page.mouse.up();
}
