import { demoNumbers } from '../../sandbox/demoAccounts';
import { selectTransaction } from '../support/history';
import type { Places, Visit } from '../support/places';

const list = { route: 'TRANSACTIONLIST', host: 'LASTACTIVITY' } as const;

const selecting =
  (wanted: Parameters<typeof selectTransaction>[1]) =>
  ({ app }: Visit) =>
    selectTransaction(app, wanted);

const detail = { route: 'TRANSACTIONDETAIL', shows: 'TransactionTotal', isLong: true } as const;
const failed = selecting(({ status }) => status === 'failed');

async function openTopics(visit: Visit) {
  await failed(visit);
  await visit.app.go('TRANSACTIONHELP');
  await visit.page.getByTestId('ProblemPicker').click();
  await visit.page.getByTestId('Problem0').waitFor();
}

export const places: Places = {
  list: { ...list, shows: 'TransactionSummary', isLong: true, excuse: 'a refusal may mean that nothing was bought' },
  empty: {
    ...list,
    as: demoNumbers.friend,
    shows: 'NoTransaction',
    excuse: 'a refusal may mean that nothing was bought',
  },
  detail: { ...detail, before: selecting(({ voucher }) => voucher) },
  failed: { ...detail, before: failed },
  goods: { ...detail, before: selecting(({ isNonTelco }) => isNonTelco) },
  help: { route: 'TRANSACTIONHELP', before: failed, shows: 'ProblemPicker' },
  cards: { gallery: 'transactionCards', isLong: true },
  forms: { gallery: 'transactionDetails', isLong: true },
  answer: {
    route: 'TRANSACTIONHELP',
    before: openTopics,
    open: ({ page }) => page.getByTestId('Problem0').click(),
    shows: 'HelpChat',
    isLong: true,
  },
};
