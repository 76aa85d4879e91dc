import { validateNotification, validatePushNotification } from '@/spare/notifications/helpers';
import { resetStore } from '@test/resetStore';

const route = (link: string, isInbox = false, profile?: { isActivated: boolean; accountStatus: string }) =>
  validateNotification({ url: `kelvo://open?${link}`, isInbox, profile });

const above = (index: number, ...routes: object[]) => ({ index, routes });

test.each([
  ['messageId=55&planId=3&type=reward', null, above(1, { name: 'TOPUPPAGE', params: { activeTab: 'topping' } })],
  ['messageId=55&planId=4', 'productType', above(1, { name: 'TOPUPPAGE', params: { activeTab: 'package' } })],
  ['messageId=60&planId=3', 'productType', above(1, { name: 'TOPUPPAGE', params: { activeTab: 'credit' } })],
  ['messageId=7&type=reward', null, above(0)],
  ['type=Reward', null, above(0)],
  ['type=reward', null, above(2, { name: 'DASHBOARD' }, { name: 'LOYALTYREWARDLIST' })],
  [
    'type=problemTicket',
    null,
    above(2, { name: 'PROFILE' }, { name: 'TICKETLIST', params: { ticketId: 0, isNotification: true } }),
  ],
  ['type=flashsale', null, above(0)],
])('a push message with %s leads to its pages', (link, type, navigationPayload) => {
  resetStore({ products: { productType: { 3: 'topping' } } });
  expect(route(link)).toEqual({ type, navigationPayload });
});

test('some links open for some accounts only', () => {
  const newcomer = { isActivated: false, accountStatus: 'ordered' };
  const subscriber = { isActivated: true, accountStatus: 'activated' };
  const opened = (link: string, profile?: typeof newcomer) => {
    const answer = route(link, true, profile);
    return answer && 'navigationPayload' in answer ? answer.navigationPayload?.routes.map(({ name }) => name) : answer;
  };
  expect([newcomer, subscriber, undefined].map(profile => opened('type=navigate&page=PROFILE', profile))).toEqual([
    [],
    ['PROFILE'],
    ['PROFILE'],
  ]);
  expect([newcomer, subscriber].map(profile => opened('type=request_roduz_topping', profile))).toEqual([
    ['CHOOSEPACKAGE'],
    [],
  ]);
  expect(opened('type=campaign')).toBeNull();
});

test('only a message that opened the app leads anywhere', () => {
  const open = (type: string) => validatePushNotification({ type, deepLink: 'kelvo://open?type=activation' });
  expect(open('appClose')).toMatchObject({ navigationPayload: { routes: [{ name: 'ACTIVATESIMCARD' }] } });
  expect(open('appOpen')).toMatchObject({ navigationPayload: { routes: [] } });
});
