import type { Backend } from '../../sandbox/server';
import type { ServerUpdateCard } from '../../src/features/hosts/content/records';

const plainCard = {
  icon: '',
  desc: false,
  image: '',
  plan_id: '',
  category: '',
  full_image: '',
  font_color: '',
  destination: false,
  campaign_desc: '',
  analytic_event: '',
  campaign_banner: '',
  campaign_button: '',
  background_color: '',
  campaign_end_date: '',
  is_full_image_view: false,
};

/** Puts these cards in place of the demo's. */
export function serveCards(backend: Backend, cards: Partial<ServerUpdateCard>[]) {
  const data = cards.map((card, order) => ({ ...plainCard, title: '', order, ...card }));
  return backend.fail('getDataUpdate', { body: { status: 1, data } });
}
