import { act, render, screen } from '@testing-library/react-native';
import { Image as ExpoImage } from 'expo-image';
import { StaysOpen } from '@/components/kit/renewal';
import { startFocus } from '@test/focus';
import { Image } from './Image';

jest.mock('expo-image', () => ({ Image: Object.assign(() => null, { prefetch: jest.fn() }) }));
jest.mock('@/components/theme/pictures', () => ({ ImageRegistry: { 'img-banner-base': 1, 'img-auth-kelvo': 2 } }));
jest.mock('@/components/theme/contentIcons', () => ({ kvon: { 'kv-general': 3, 'kv-q9': 4 } }));

const drawn = () => screen.UNSAFE_getByType(ExpoImage).props;
const uri = 'https://cdn.example/a.png';

afterEach(() => jest.useRealTimers());

test.each([
  [{}, 2],
  [{ contentIcon: true }, 3],
  [{ source: null }, 1],
  [{ source: { key: 'kv-q9' }, contentIcon: true }, 4],
  [{ source: { key: 'kv-q9' } }, 1],
  [{ source: { key: 'constructor' } }, 1],
  [{ source: { key: uri } }, 1],
  [{ source: { uri: '' }, contentIcon: true }, 3],
  [{ source: { uri, headers: { a: 'b' } } }, { uri }],
] as const)('%j draws %j', (props, source) => {
  render(<Image {...props} />);
  expect(drawn().source).toEqual(source);
});

test('a failure is remembered for its address, until a return on which it can be loaded', async () => {
  jest.useFakeTimers();
  const { wrapper, focus } = startFocus();
  const pictureOf = (uri: string) => (
    <StaysOpen>
      <Image source={{ uri }} />
    </StaysOpen>
  );
  render(pictureOf(uri), { wrapper });
  act(() => drawn().onError({ error: 'gone' }));
  screen.rerender(pictureOf(uri));
  expect(drawn().source).toBe(1);

  screen.rerender(pictureOf(`${uri}?2`));
  expect(drawn().source).toEqual({ uri: `${uri}?2` });

  act(() => drawn().onError({ error: 'gone' }));
  for (const isThere of [false, true]) {
    jest.mocked(ExpoImage.prefetch).mockResolvedValueOnce(isThere);
    await focus(false);
    expect(drawn().source).toBe(1);
    jest.advanceTimersByTime(60_000);
    await focus(true);
    expect(drawn().source).toEqual(isThere ? { uri: `${uri}?2` } : 1);
  }
});
