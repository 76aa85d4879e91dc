import { startTestBackend, type TestBackend } from '@test/backend';
import type { FaqAnswer } from '@/store/slices/faq';
import { store } from '@/store/store';
import { allArticles } from '../../../sandbox/features/help/articles';
import { holdOrder } from '../../../sandbox/features/orders/held';
import { ticketsOf } from '../../../sandbox/features/tickets/state';
import { demoNumbers } from '../../../sandbox/kit';
import { rateAnswer } from './faq/answerSteps';
import { reportResult } from './speedTest/actions';
import { loadSurvey, sendSurvey } from './survey/actions';

const { dispatch } = store;

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
  await backend.signIn();
});

test('a rating is shown when only its answer was lost, and fails when it never arrived', async () => {
  const rate = rateAnswer({ nid: allArticles[0].id } as FaqAnswer, 1);
  backend.failOnce('faqDetailRating', { cutOff: 'before' });
  await expect(dispatch(rate)).rejects.toBeDefined();
  backend.failOnce('faqDetailRating', { cutOff: 'after' });
  expect(await dispatch(rate)).toEqual({ action_type: 1 });
});

test('a speed report whose answer was lost files one ticket', async () => {
  const tickets = ticketsOf(backend.accounts.get(demoNumbers.active));
  const before = tickets.length;
  const report = reportResult({
    mShooterMinLatency: 20,
    mTechnoStart: '4G',
    mSignalStrengthEnd: -95,
    mShooterMaxThpDow: 24_000,
    mShooterMaxThpUpl: 9000,
    mShooterAddress: 'Gambir',
    mOperatorNameEnd: 'KELVO',
  });
  backend.failOnce('postSpeedtestResult', { cutOff: 'after' });
  await dispatch(report);
  expect(tickets).toHaveLength(before + 1);
});

test('a survey counts as sent once the server offers it no more', async () => {
  const { id } = holdOrder(backend.world, { state: 'paid' });
  const survey = (await dispatch(loadSurvey(id)))!;
  const send = sendSurvey(survey, { rating_scale: '9' });
  backend.failOnce('postNetPromotorScoreSubmit', { cutOff: 'before' });
  expect(await dispatch(send)).toBe(false);
  backend.failOnce('postNetPromotorScoreSubmit', { cutOff: 'after' });
  expect(await dispatch(send)).toBe(true);
});
