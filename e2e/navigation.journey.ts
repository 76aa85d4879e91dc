import { test } from './support';

test('opens', async ({ app }) => {
  await app.open();
  await app.expectStack('SPLASHSCREEN');
});
