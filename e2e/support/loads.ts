import type { Locator, Page } from '@playwright/test';

/** Presses "Coba Lagi" in the notice that something could not be loaded. */
export const tryAgain = (within: Page | Locator) =>
  within.getByTestId('LoadLost').filter({ visible: true }).getByRole('button').click();
