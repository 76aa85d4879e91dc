import { build } from '@/config/build';
import { isBrowserAvailable, openBrowser } from '@/libraries/inAppBrowser';
import { store } from '@/store/store';
import { playVideo } from '../openContent';
import { transformVideoSection, type ServerVideo, type ServerVideoSection } from './records';

jest.mock('@/libraries/inAppBrowser');

const video = (id: number, url = 'https://films.example/1') => ({ id, url }) as ServerVideo;
const section = (id: number, flags: Partial<ServerVideoSection>, count: number) =>
  ({
    id,
    isBanner: false,
    isHighlight: false,
    ...flags,
    videos: Array.from({ length: count }, (_, at) => video(at)),
  }) as ServerVideoSection;

test('the first banner and highlight sections with videos give five each', () => {
  const [all, highlight, banners, others] = transformVideoSection([
    section(1, { isBanner: true }, 0),
    section(2, { isBanner: true, isHighlight: true }, 8),
    section(3, { isHighlight: true }, 2),
  ]);
  expect([all.length, highlight.length, banners.length]).toEqual([3, 5, 5]);
  expect(all[1].videos).toHaveLength(8);
  expect(others.map(({ id }) => id)).toEqual([3]);
});

test('what an editor has left empty takes no other video away', () => {
  const unfinished = [{ ...video(1), url: null }, { ...video(2), tags: null }, video(3)];
  const records = [
    { ...section(1, {}, 0), videos: unfinished },
    { ...section(2, {}, 0), videos: null },
  ];
  const [sections] = transformVideoSection(records);
  expect(sections.map(({ videos }) => videos.map(({ id }) => id))).toEqual([[2, 3], []]);
});

test.each([
  [
    'https://youtu.be/abcdefghijk',
    `${build.YOUTUBE_EMBED_URL}/abcdefghijk`,
    'https://www.youtube.com/watch?v=abcdefghijk',
  ],
  ['https://youtu.be/short', 'https://youtu.be/short', 'https://youtu.be/short'],
  ['https://films.example/watch', 'https://films.example/watch', 'https://films.example/watch'],
])('%s plays at %s, and in a browser at %s', async (url, played, opened) => {
  const [[{ videos }]] = transformVideoSection([{ ...section(1, {}, 0), videos: [video(1, url)] }]);
  expect(videos[0].url).toBe(played);
  jest.mocked(isBrowserAvailable).mockResolvedValue(true);
  await store.dispatch(playVideo(videos[0]));
  expect(openBrowser).toHaveBeenLastCalledWith(opened, expect.anything());
});
