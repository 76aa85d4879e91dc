import { expect, test } from './support';
import { pullToRefresh, scrollToEnd } from './support/scrolling';

test.use({ hasTouch: true });

for (const name of ['list', 'scroller']) {
  for (const by of ['mouse', 'touch'] as const) {
    test(`a ${name} pulled by ${by} refreshes once, and the pull presses nothing`, async ({ app, page }) => {
      await app.open({}, '/gallery?page=lists');
      const list = page.getByTestId(name);
      const counts = page.getByTestId(`${name}-counts`);

      await pullToRefresh(list, { by, distance: 30 });
      await expect(counts).toHaveText('refreshes 0, ends 0, presses 0');

      await pullToRefresh(list, { by });
      await expect(list.getByTestId('refreshing')).toBeVisible();
      await expect(list.getByTestId('refreshing')).toBeHidden();
      await page.getByTestId(`${name}-row-2`)[by === 'touch' ? 'tap' : 'click']();
      await expect(counts).toHaveText('refreshes 1, ends 0, presses 1');
    });
  }

  test(`a ${name} calls at its end, and after a page that brought nothing only at the next arrival`, async ({
    app,
    page,
  }) => {
    await app.open({}, '/gallery?page=lists');
    const list = page.getByTestId(name);
    const counts = page.getByTestId(`${name}-counts`);
    const mark = page.getByTestId(`${name}-mark`);
    const loadAtEnd = async () => {
      await expect(async () => {
        await scrollToEnd(list);
        await expect(list.getByTestId('loading-more')).toBeVisible({ timeout: 500 });
      }).toPass();
      await expect(list.getByTestId('loading-more')).toBeHidden();
    };

    await loadAtEnd();
    await expect(page.getByTestId(`${name}-row-20`)).toBeAttached();
    await loadAtEnd();
    await page.waitForTimeout(500);
    await expect(counts).toContainText('ends 2,');
    await expect(mark).toHaveCSS('transform', 'matrix(1, 0, 0, 1, 240, 0)');

    await page.getByTestId(`${name}-top`).click();
    await expect(mark).toHaveCSS('transform', 'matrix(1, 0, 0, 1, 0, 0)');
    await loadAtEnd();
    await expect(counts).toContainText('ends 3,');
  });
}
