import { expect, type Page } from '@playwright/test';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Waits for a popup with these words and presses one of its buttons. */
export async function answerPopup(page: Page, words: string | RegExp, answer: string) {
  const popup = page.getByTestId('popup');
  await expect(popup).toContainText(words);
  await popup.getByText(answer, { exact: true }).click();
  await expect(popup.filter({ hasText: words })).toBeHidden();
}
