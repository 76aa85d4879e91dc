import { CONST } from '@/config/CONST';
import { forumAddress, splitSignOn } from './forumAddress';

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

test.each([
  ['', '', ''],
  ['https://f.example/e?key=k&jwt=a.b', 'https://f.example/e?key=k', 'a.b'],
  [
    'https://f.example/e?key=k&jwt=a.b&target=/d?x=1%26y=%20%23z',
    'https://f.example/e?key=k&target=/d?x=1%26y=%20%23z',
    'a.b',
  ],
  [
    'https://f.example/e?key=k&target=/d?jwt=forged',
    'https://f.example/e?key=k&target=/d?jwt=forged&target=/d?jwt=forged',
    '',
  ],
])('the forum page loads "%s" as "%s"', (address, uri, token) => {
  expect(splitSignOn(address)).toEqual({ uri, token });
});
