import { CONST } from '@/config/CONST';
import { forumAddress } from './forumAddress';

const login = 'https://forum.example/entry?jwt=abc';
const thread = `${CONST.url.forum}/discussion/7`;

test.each([
  [{}, ''],
  [{ url: thread, isFromLink: true }, `&target=${thread}`],
  [{ url: `${thread}?a=1&jwt=forged#latest`, isFromLink: true }, `&target=${thread}?a=1%26jwt=forged%23latest`],
  [{ url: 'https://evil.example/discussion/7', isFromLink: true }, ''],
  [{ url: `${new URL(thread).origin}@evil.example/`, isFromLink: true }, ''],
  [{ url: '//evil.example', isFromLink: true }, ''],
  [{ url: '/profile/tom&jerry' }, '&target=/profile/tom%26jerry'],
])('the target %j adds "%s"', (target, added) => {
  expect(forumAddress(login, target)).toBe(login + added);
});
