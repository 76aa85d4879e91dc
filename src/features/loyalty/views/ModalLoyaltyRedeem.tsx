/*
 * Exports ModalLoyaltyRedeem as a component made by viewStub.
 */
import { viewStub } from '@/components/stubs';

export const ModalLoyaltyRedeem = viewStub('ModalLoyaltyRedeem');
