/*
 * Exports the ModalNumberNotAvailable view, which viewStub makes from that name.
 */
import { viewStub } from '@/components/stubs';

export const ModalNumberNotAvailable = viewStub('ModalNumberNotAvailable');
