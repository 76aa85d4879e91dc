/*
 * Checks that no popup appears when content from an earlier visit cannot be renewed, for the
 * topics and for the kinds of feedback. The thunk first fills the store, then the backend is told
 * to fail that operation, and only then is the page rendered.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import type { OperationName } from '@/api/endpoints';
import { store } from '@/store/store';
import { startTestBackend } from '@test/backend';
import { StoreWrapper } from '@test/renderWithStore';
import { faqGetCategory } from '../faq/actions';
import { getFeedbackCategory } from '../feedback/actions';
import { Feedback } from './Feedback';
import { Topic } from './Topic';

test.each([
  ['topics', Topic, faqGetCategory, 'faqCategory'],
  ['kinds of feedback', Feedback, getFeedbackCategory, 'feedbackCategory'],
] as const)(
  '%s of an earlier visit stay without a word when they are not renewed',
  async (_, Page, load, operation) => {
    const log = jest.spyOn(console, 'log').mockImplementation(() => {});
    const backend = await startTestBackend();
    await backend.signIn();
    await store.dispatch(load());
    backend.fail(operation satisfies OperationName, { cutOff: 'before' });
    render(<Page />, { wrapper: StoreWrapper });
    // Waiting for the log shows that the renewal was tried and has failed; without it the last
    // check could pass before anything had happened.
    await waitFor(() => expect(log).toHaveBeenCalledWith('Step failed', expect.anything()));
    await act(async () => {});
    expect(store.getState().popup.isShow).toBe(false);
  },
);
