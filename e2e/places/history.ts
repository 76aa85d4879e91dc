import { demoNumbers } from '../../sandbox/demoAccounts';
import { selectTransaction } from '../support/history';
import type { Fixtures, Places } from '../support/places';

const list = { route: 'TRANSACTIONLIST', host: 'LASTACTIVITY' } as const;

const selecting =
  (wanted: Parameters<typeof selectTransaction>[1]) =>
  ({ app }: Fixtures) =>
    selectTransaction(app, wanted);

const detail = { route: 'TRANSACTIONDETAIL', shows: 'TransactionTotal', isLong: true } as const;
const failed = selecting(({ status }) => status === 'failed');

async function openTopics(fixtures: Fixtures) {
  await failed(fixtures);
  await fixtures.app.go('TRANSACTIONHELP');
  await fixtures.page.getByTestId('ProblemPicker').click();
  await fixtures.page.getByTestId('Problem0').waitFor();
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
  goods: {
    ...detail,
    before: selecting(({ isNonTelco }) => isNonTelco),
    silence: "only the parcel's number is asked for",
  },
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
