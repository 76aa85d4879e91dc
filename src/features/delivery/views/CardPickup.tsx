/*
 * Exports the CardPickup view, which viewStub makes from that name.
 */
import { viewStub } from '@/components/stubs';

export const CardPickup = viewStub('CardPickup');
