/*
 * Exports the ModalPickYourOwnNumber view, which viewStub makes from that name.
 */
import { viewStub } from '@/components/stubs';

export const ModalPickYourOwnNumber = viewStub('ModalPickYourOwnNumber');
