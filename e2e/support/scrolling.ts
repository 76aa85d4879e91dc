import type { Locator, Page } from '@playwright/test';

type Pull = { by?: 'mouse' | 'touch'; distance?: number };

const STEPS = 8;

/** Pulls a list down from its top. Given the page or a screen, it finds the one in view that can be refreshed. */
export async function pullToRefresh(within: Page | Locator, { by = 'mouse', distance = 150 }: Pull = {}) {
  const anchors = within.getByTestId('pull-to-refresh');
  await anchors.first().waitFor({ state: 'attached' });
  const page = anchors.page();
  const found = await page.waitForFunction(
    handles => {
      for (const anchor of handles as Element[]) {
        const scroller = anchor.parentElement as HTMLElement;
        const { left, top, width, height } = scroller.getBoundingClientRect();
        const x = left + width / 2;
        // A bar may lie over the list's top edge.
        const y = [top + 12, top + height / 2].find(at => scroller.contains(document.elementFromPoint(x, at)));
        if (y === undefined) continue;
        scroller.scrollTop = 0;
        return { x, y };
      }
    },
    await anchors.elementHandles(),
  );
  const { x, y } = (await found.jsonValue()) as { x: number; y: number };

  if (by === 'mouse') {
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x, y + distance, { steps: STEPS });
    return page.mouse.up();
  }
  const screen = await page.context().newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  for (let step = 1; step <= STEPS; step++) {
    const touchPoints = [{ x, y: y + (distance * step) / STEPS }];
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await screen.detach();
}

export const scrollToEnd = (list: Locator) => list.evaluate(node => void (node.scrollTop = node.scrollHeight));
