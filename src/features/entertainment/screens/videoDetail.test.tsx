import { fireEvent, render } from '@testing-library/react-native';
import { startFocus } from '@test/focus';
import { resetStore } from '@test/resetStore';
import { navigationReference } from '@/navigation/reference';
import { store } from '@/store/store';
import { VideoDetail } from './VideoDetail';

test('a video that fails closes its own page only, and not the one over it', async () => {
  resetStore({ video: { selectedVideo: { url: 'https://kelvo.example/film' } } } as never);
  jest.spyOn(navigationReference, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationReference, 'getCurrentRoute').mockReturnValue(undefined);
  jest.spyOn(navigationReference, 'canGoBack').mockReturnValue(true);
  const goBack = jest.spyOn(navigationReference, 'goBack').mockReturnValue();
  const { wrapper, focus } = startFocus();
  const { UNSAFE_getByType } = render(<VideoDetail />, { wrapper });
  const fail = () => fireEvent(UNSAFE_getByType('WebView' as never), 'error');

  await focus(false);
  fail();
  expect(store.getState().popup.isShow).toBe(false);
  expect(goBack).not.toHaveBeenCalled();

  await focus(true);
  fail();
  expect(store.getState().popup.isShow).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(1);
});
