import { Color } from '@/components';
import { badgeIn, type Badge } from '@/features/history/cardFacts';
import type { TextKey } from '@/languages/types';

export const newCardBadge = badgeIn({ pending: Color.sunnyYellow125, success: Color.limeGreen100 });

const underWay = { color: Color.sunnyYellow125, button: 'history.button.track' } as const;

const deliveryStates = new Map<string | undefined, Badge & { button?: TextKey }>([
  ['processing', { ...underWay, label: 'history.text.processing' }],
  ['packing', { ...underWay, label: 'history.text.packing' }],
  ['shipping', { ...underWay, label: 'history.text.shipping' }],
  ['ready to pickup', { color: Color.sunnyYellow125, label: 'history.text.readyToPickup' }],
  ['received', { color: Color.limeGreen100, label: 'history.text.received' }],
  ['picked up', { color: Color.limeGreen100, label: 'history.text.pickedUp' }],
]);

export const deliveryBadge = (state?: string) => deliveryStates.get(state);
