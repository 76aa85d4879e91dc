import { startTestBackend } from '@test/backend';
import { store } from '@/store/store';
import { ok } from '../../../../sandbox/kit';
import { getCampaignList } from './actions';
import { formatCampaignListItem, type ServerCampaign } from './records';

test.each([
  ['a day, whatever the time behind it', { end_date: '2025-03-07T16:59:59.000Z' }, { endDate: '7 Maret 2025' }],
  ['no date', { end_date: null }, { endDate: '' }],
  ['an empty order', { order: '' }, { order: 0 }],
  ['an order in text', { order: '3' }, { order: 3 }],
  ['no colour or picture', { content_color: '', image_large: '' }, { contentColor: null, imageLarge: '' }],
])('a campaign with %s', (_, sent, expected) => {
  expect(formatCampaignListItem(sent as ServerCampaign, 'id')).toMatchObject(expected);
});

test('a refused list leaves the stored one, and one bad date does not sink the rest', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  backend.failOnce('getCampaignList', { body: ok([{ analytic_event: 'A' }, { analytic_event: 'B', end_date: 5 }]) });
  await store.dispatch(getCampaignList());
  backend.failOnce('getCampaignList', { body: { status: '1', data: [] } });
  expect(await store.dispatch(getCampaignList())).toBe('response_not_found');
  backend.failOnce('getCampaignList', { notJson: true });
  await expect(store.dispatch(getCampaignList())).rejects.toBeDefined();
  expect(Object.keys(store.getState().campaign.list ?? {})).toEqual(['A', 'B']);
});
