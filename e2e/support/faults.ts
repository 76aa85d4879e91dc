import type { Page } from '@playwright/test';

/** Collects uncaught errors and every text that betrays a fault, however briefly it shows. */
export async function watchForFaults(page: Page) {
  const faults = new Set<string>();
  page.on('pageerror', error => faults.add(`Uncaught: ${error.stack || error.message}`));
  await page.exposeFunction('reportBrokenText', (text: string) => faults.add(`Shown: ${text}`));
  await page.addInitScript(`
    new MutationObserver(() => {
      const texts = document.createTreeWalker(document.body ?? document, NodeFilter.SHOW_TEXT);
      while (texts.nextNode()) {
        const { data, parentElement } = texts.currentNode;
        if (parentElement.closest('script, style')) continue;
        if (/(^|\\.\\S+|^\\S+) not found$|\\bNaN\\b|\\bundefined\\b|Invalid date|\\[object Object]/i.test(data)) reportBrokenText(data);
      }
    }).observe(document, { childList: true, characterData: true, subtree: true });
  `);
  return faults;
}
