import { demoNumbers } from '../../sandbox/demoAccounts';
import { holdOrder } from '../../sandbox/features/orders/held';
import { moveOn, sendBack } from '../../sandbox/features/shipments/parcels';
import type { Fixtures, Places } from '../support/places';

const sim = { route: 'TRACKSIMCARD', as: demoNumbers.paid } as const;

const byRider =
  (...deeds: (typeof moveOn)[]) =>
  ({ backend }: Fixtures) => {
    const record = { shipping_type: 'gosend-instant' };
    const order = holdOrder(backend.world, { kind: 'join', as: sim.as, state: 'paid', record });
    for (const deed of deeds) deed(backend.accounts.get(sim.as), order);
  };

export const places: Places = {
  sim: { ...sim, shows: 'Waybill' },
  goods: { route: 'TRACKORDER', params: { orderId: 'KV-67779' }, shows: 'Waybill', isLong: true },
  rider: { ...sim, prepare: byRider(moveOn, moveOn), shows: 'Driver', isLong: true },
  sentBack: { ...sim, prepare: byRider(moveOn, sendBack), shows: 'Warehouse' },
  guide: {
    ...sim,
    async before({ app, page }) {
      await app.go('TRACKSIMCARD');
      await page.getByTestId('TrackingGuideLink').waitFor();
    },
    open: ({ page }) => page.getByTestId('TrackingGuideLink').click(),
    shows: 'TrackingGuide',
  },
};
