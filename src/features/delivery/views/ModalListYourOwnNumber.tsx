/*
 * Exports the ModalListYourOwnNumber view, which viewStub makes from that name.
 */
import { viewStub } from '@/components/stubs';

export const ModalListYourOwnNumber = viewStub('ModalListYourOwnNumber');
