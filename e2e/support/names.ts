import type { Page } from '@playwright/test';

/** What the page in front would leave without a word to a screen reader, or call by its id. */
export const misnamed = (page: Page) =>
  page.evaluate(() => {
    const glyphs = /[\ue000-\uf8ff]/g;
    const wordsOf = (node: Node): string => {
      if (!(node instanceof Element)) return (node.textContent ?? '').replace(glyphs, '').trim();
      if (node.closest('[aria-hidden=true]')) return '';
      const own = node.getAttribute('aria-label') || node.getAttribute('alt') || node.getAttribute('placeholder');
      return own || [...node.childNodes].map(wordsOf).filter(Boolean).join(' ');
    };
    const ids = new Set(
      [...document.querySelectorAll<HTMLElement>('[data-testid]')].map(({ dataset }) => dataset.testid),
    );
    return [...document.querySelectorAll<HTMLElement>('[aria-label], [role=button], [role=tab], input, textarea')]
      .filter(
        control => !control.closest('[aria-hidden=true]') && control.checkVisibility({ visibilityProperty: true }),
      )
      .filter(control => !wordsOf(control) || ids.has(control.ariaLabel ?? undefined))
      .map(control => control.outerHTML.slice(0, 300));
  });
