import type { Page } from '@playwright/test';
import { texts } from '../../src/languages/tables';

// A few English texts end as a missing key does, some of them around a word of the user's.
const realTexts = Object.values(texts)
  .filter(({ en }) => en.endsWith(' not found'))
  .map(({ en }) => en.split(/\{\w+\}/));

const isRealText = (shown: string) =>
  realTexts.some(([start, end = '']) => shown.startsWith(start) && shown.endsWith(end) && !/undefined|NaN/.test(shown));

/** Collects uncaught errors and every text that betrays a fault, however briefly it shows. */
export async function watchForFaults(page: Page) {
  const faults = new Set<string>();
  page.on('pageerror', error => faults.add(`Uncaught: ${error.stack || error.message}`));
  await page.exposeFunction('reportBrokenText', (text: string) => {
    if (!isRealText(text)) faults.add(`Shown: ${text}`);
  });
  await page.addInitScript(`
    new MutationObserver(changes => {
      const check = ({ nodeType, data, parentElement }) => {
        if (nodeType !== Node.TEXT_NODE || !/ not found$|\\bNaN\\b|\\bundefined\\b|Invalid date|\\[object Object]/i.test(data)) return;
        if (!parentElement?.closest('script, style')) reportBrokenText(data);
      };
      for (const { type, target, addedNodes } of changes) {
        for (const changed of type === 'characterData' ? [target] : addedNodes) {
          if (!changed.isConnected) continue;
          check(changed);
          const nodes = document.createTreeWalker(changed, NodeFilter.SHOW_TEXT);
          while (nodes.nextNode()) check(nodes.currentNode);
        }
      }
    }).observe(document, { childList: true, characterData: true, subtree: true });
  `);
  return faults;
}
