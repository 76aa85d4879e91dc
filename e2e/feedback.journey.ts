import { demoNumbers } from '../sandbox/demoAccounts';
import { feedbackOf } from '../sandbox/features/feedback';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { answerPopup, button } from './support/presses';

test('feedback is sent once it is whole, and stays on the form when it is refused', async ({ app, page, backend }) => {
  await app.signIn();
  const release = backend.hold('feedbackCategory');
  await app.go('FEEDBACK');
  const send = page.getByTestId('SendFeedback');
  const email = page.getByTestId('FeedbackEmail');
  await expect(email).toHaveValue('sari.wulandari@example.com');
  await page.getByTestId('FeedbackText').click({ timeout: 5000 });
  release();
  await page.getByTestId('FeedbackText').fill('Baik');
  await expect(send).toBeDisabled();
  await page.getByTestId('FeedbackText').fill('Mode gelap dong!');

  await email.fill('sari@example');
  await send.click();
  await expect(page.getByText(texts['form.notes.emailFormat'].id)).toBeVisible();
  await expect(send).toBeDisabled();
  await email.fill('sari@example.com');
  await send.click();
  await answerPopup(page, texts['popup.title.pleaseInputFeedbackCategory'].id, texts['button.ok'].id);

  await page.getByTestId('FeedbackCategory').click();
  await page.getByTestId('FeedbackCategory0').click();
  await expect(page.getByTestId('FeedbackCategory')).toContainText('Aplikasi');
  const refuse = backend.hold('feedbackSave', { body: { status: 0 } });
  await send.click();
  await expect.poll(() => backend.requests('feedbackSave').length).toBe(1);
  await app.pressBack();
  refuse();
  await answerPopup(page, texts['popup.title.default'].id, texts['button.ok'].id);
  await expect(page.getByTestId('FeedbackText')).toHaveValue('Mode gelap dong!');

  await send.click();
  await app.expectPage('FEEDBACKCONFIRMATION');
  expect(feedbackOf(backend.accounts.get(demoNumbers.active))).toEqual([
    { category: 'The app', message: 'Mode gelap dong!', email: 'sari@example.com' },
  ]);
  await button(page, texts['button.backToDashboard'].id).click();
  await app.expectStack('DASHBOARD');
});
