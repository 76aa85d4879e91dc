import { getParamsFromLinking } from '@/utils/links';
import { resetStore } from '@test/resetStore';
import { linkOfMessage, type PushNotificationPayload } from './messageLink';
import { validatePushNotificationOpen } from './notificationHelper';

const deepLink = 'kelvo://open?type=voucher';

test.each<[string, PushNotificationPayload, string]>([
  ['a push message', { title: 'Hai', body: 'Ada promo', data: { deepLink } }, `${deepLink}&title=Hai&desc=Ada promo`],
  ['a local notification', { message: 'Ada promo', data: { deepLink } }, `${deepLink}&title=&desc=Ada promo`],
  [
    'a nested record',
    { title: 'Hai', data: { deepLink: 'kelvo://other' }, payload: { data: { deepLink } } },
    `${deepLink}&title=Hai&desc=`,
  ],
  ['marketing, without texts', { data: { source: 'INSIDER', ins_dl_url_scheme: deepLink, deepLink: 'x' } }, deepLink],
  ['no texts', { data: { deepLink } }, ''],
  ['no link', { title: 'Hai', body: 'Ada promo' }, ''],
])('the link of %s', (_, message, link) => {
  expect(linkOfMessage(message)).toBe(link);
});

test.each(['Diskon 50% & gratis?', 'a&type=livechat#b', '%26 stays', 'dua\r\nbaris \\ &amp; 🎉'])(
  'the text %j comes back out of the link as it went in',
  text => {
    const link = linkOfMessage({ title: text, body: text, data: { deepLink } });
    expect(getParamsFromLinking(link)).toEqual({ type: 'voucher', title: text, desc: text });
  },
);

test.each([
  ['livechat', true, false],
  ['livechat', false, true],
  ['voucher', true, true],
])('a %s message with the chat on screen %s is shown: %s', (type, isVisible, shows) => {
  resetStore({ livechat: { isVisible } });
  expect(validatePushNotificationOpen({ type: 'appOpen', deepLink: `kelvo://open?type=${type}` })).toBe(shows);
});
