import { expect, type Page } from '@playwright/test';
import type { App } from './App';

export async function openReward(app: App, packageId: string) {
  await app.go('DETAILLOYALTYREWARD', { packageId });
  await expect(app.page.getByTestId('RedeemBtn')).toBeEnabled();
}

export async function confirmRedeem(page: Page) {
  await page.getByTestId('RedeemBtn').click();
  await page.getByTestId('RedeemNowBtn').click();
}
