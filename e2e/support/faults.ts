import type { Page } from '@playwright/test';
import { texts } from '../../src/languages/tables';

// A few English texts end as a missing key does.
const isRealText = (shown: string) => Object.values(texts).some(({ en }) => en === shown);

/** Collects uncaught errors and every text that betrays a fault, however briefly it shows. */
export async function watchForFaults(page: Page) {
  const faults = new Set<string>();
  page.on('pageerror', error => faults.add(`Uncaught: ${error.stack || error.message}`));
  await page.exposeFunction('reportBrokenText', (text: string) => {
    if (!isRealText(text)) faults.add(`Shown: ${text}`);
  });
  await page.addInitScript(`
    new MutationObserver(() => {
      const nodes = document.createTreeWalker(document.body ?? document, NodeFilter.SHOW_TEXT);
      while (nodes.nextNode()) {
        const { data, parentElement } = nodes.currentNode;
        if (parentElement.closest('script, style')) continue;
        if (/ not found$|\\bNaN\\b|\\bundefined\\b|Invalid date|\\[object Object]/i.test(data)) reportBrokenText(data);
      }
    }).observe(document, { childList: true, characterData: true, subtree: true });
  `);
  return faults;
}
