import type { Places } from '../support/places';
import { button } from '../support/presses';
import { fillUnregistration, sendUnregistration } from '../support/unregistration';

const form = { route: 'IDENTITYUNREGISTRATION', setup: { connection: { type: 'cellular' } } } as const;

export const places: Places = {
  guide: { route: 'UNREGGUIDE', shows: 'UnregStep' },
  form: {
    ...form,
    before: ({ app }) => fillUnregistration(app),
    open: ({ page }) => page.getByTestId('UnregReason').click(),
    shows: 'UnregReason-4',
    isLong: true,
  },
  terms: {
    ...form,
    before: ({ app }) => fillUnregistration(app),
    open: ({ page, text }) => button(page, text('button.send')).click(),
    shows: 'UnregTerms',
  },
  refused: {
    ...form,
    before: ({ app }) => fillUnregistration(app, '9999000000300001'),
    open: ({ page, language }) => sendUnregistration(page, language),
    shows: 'popup',
  },
  done: { route: 'REREVECONFIRMATION', shows: 'screen-REreveConfirmation' },
};
