/*
 * Exports the ButtonDeliveryOption view, which viewStub makes from that name.
 */
import { viewStub } from '@/components/stubs';

export const ButtonDeliveryOption = viewStub('ButtonDeliveryOption');
