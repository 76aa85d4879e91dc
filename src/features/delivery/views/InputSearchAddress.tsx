/*
 * Exports the InputSearchAddress view, which viewStub makes from that name.
 */
import { viewStub } from '@/components/stubs';

export const InputSearchAddress = viewStub('InputSearchAddress');
