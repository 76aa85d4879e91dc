/*
 * Exports the SelectorPhoneNumber view, which viewStub makes from that name.
 */
import { viewStub } from '@/components/stubs';

export const SelectorPhoneNumber = viewStub('SelectorPhoneNumber');
