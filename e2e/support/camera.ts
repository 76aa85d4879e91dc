import type { Page } from '@playwright/test';
import { texts } from '../../src/languages/tables';
import type { App } from './App';
import { button } from './presses';

/** Puts a text or a code in front of the camera, until another takes its place. */
export const holdUp = (app: App, shown: { text?: string; code?: string }) => app.call('camera.set', shown);

export const savePhoto = (page: Page) => button(page, texts['button.save'].id).click();

/** On an open camera screen with a shutter. */
export async function takePhoto(page: Page) {
  await page.getByTestId('Shutter').click();
  await savePhoto(page);
  await page.getByTestId('StillPicture').waitFor({ state: 'detached' });
}

/** The addresses of the photos whose files still exist. */
export const keptPhotos = (app: App) => app.call<string[]>('camera.photos');
