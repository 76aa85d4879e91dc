/*
 * Checks what two popup callbacks do to the store and to navigation, with the navigation, link and
 * review libraries mocked. Each case starts from a fresh store, dispatches the thunk and reads the
 * state that results.
 */
import { requestStoreReview } from '@/libraries/storeReview';
import { openLink } from '@/libraries/links';
import { AppGetCurrentPage, AppGoBack } from '@/navigation/reference';
import { resetStore } from '@test/resetStore';
import { handleGoBack, rateApps } from './callbacks';

jest.mock('@/navigation/reference');
jest.mock('@/libraries/links');
jest.mock('@/libraries/storeReview');

// Resetting also drops the return values set by the previous case, not just its recorded calls.
beforeEach(() => jest.resetAllMocks());

// The last two rows share the page DASHBOARD and differ only in the tab that AppGetCurrentPage
// answers, so they show that the tab decides between refreshing and going back.
test.each([
  ['ONBOARDING', 'ONBOARDING', true],
  ['DASHBOARD', 'THELATEST', true],
  ['DASHBOARD', 'USAGEPLAN', false],
] as const)('the back button of a popup on %s, tab %s: refreshes %s', async (page, tab, refreshes) => {
  const store = resetStore();
  jest.mocked(AppGetCurrentPage).mockReturnValue(tab);
  await store.dispatch(handleGoBack(page));

  expect(store.getState().setting.isRefreshErrorCode).toBe(refreshes);
  expect(AppGoBack).toHaveBeenCalledTimes(refreshes ? 0 : 1);
});

test.each([
  ['shows its dialog', true, false],
  ['is out of reach', false, true],
])('after the birthday popup, when the store %s', async (_, isReachable, asksItself) => {
  const popupBirthday = { title: 'Selamat!', desc: null, image: null, button: null, visible: true };
  const store = resetStore({ rating: { popupBirthday } });
  jest.mocked(requestStoreReview).mockResolvedValue(isReachable);
  await store.dispatch(rateApps());

  const { popup, rating } = store.getState();
  expect(rating.popupBirthday.visible).toBe(false);
  // The app's own rating popup is expected only when the store's dialog could not be shown.
  expect(popup.isShow && popup.type === 'rating').toBe(asksItself);
  expect(openLink).not.toHaveBeenCalled();
});
