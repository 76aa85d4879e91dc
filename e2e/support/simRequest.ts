import { expect, type Page } from '@playwright/test';
import { simRequestOf } from '../../sandbox/features/simRequest/state';
import { demoNumbers } from '../../sandbox/kit';
import type { Backend } from '../../sandbox/server';
import { takePhoto } from './camera';

export const requestOf = (backend: Backend) => simRequestOf(backend.accounts.get(demoNumbers.active));

export const DEMO_SERIAL = '8962100012345678';

export const withCamera = { permissions: { camera: 'granted' } };

export async function photograph(page: Page, card: string, kind: string) {
  await page.getByTestId(card).click();
  await page.getByTestId(`TakePictBtn${kind}`).click();
  await takePhoto(page);
  await expect(page.getByTestId(`Img${card}`)).toBeVisible();
}
