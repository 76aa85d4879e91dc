import { renderWithStore } from '@test/renderWithStore';
import { takeUpErrand } from '@/store/errands';
import { useOpening } from './opening';

const link = { type: '', planId: '', promoCategory: '', slugType: '', slugValue: '' };

function Shop(opening: { isFromNonTelco?: boolean; isEdit?: boolean }) {
  useOpening({ link, isFromNonTelco: false, isEdit: false, isFlashSale: false, ...opening });
  return null;
}

test.each([
  ['that begins afresh', {}, null],
  ['that a cart has opened', { isFromNonTelco: true }, null],
  ['that edits the order', { isEdit: true }, 'KV-1'],
])('a shop %s leaves the order beneath alone', (_, opening, inView) => {
  const { store } = renderWithStore(<Shop {...opening} />, { order: { orderIdSelected: 'KV-1' } });
  expect(store.getState().order.orderIdSelected).toBe(inView);
  store.dispatch(takeUpErrand(0));
  expect(store.getState().order.orderIdSelected).toBe('KV-1');
});
