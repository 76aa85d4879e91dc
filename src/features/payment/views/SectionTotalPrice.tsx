/*
 * Exports the view that `viewStub` gives for this name.
 */
import { viewStub } from '@/components/stubs';

export const SectionTotalPrice = viewStub('SectionTotalPrice');
