import type { Locator, Page } from '@playwright/test';

/** Presses "Coba Lagi" in the notice that something could not be loaded. */
export async function tryAgain(within: Page | Locator) {
  const notice = within.getByTestId('LoadLost').filter({ visible: true });
  // Where a single figure is missing, the notice is itself the button.
  await notice.getByText(/^(Coba Lagi|Try Again)$/).click();
}
