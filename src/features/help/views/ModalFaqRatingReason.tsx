import { viewStub } from '@/components/stubs';

export const ModalFaqRatingReason = viewStub('ModalFaqRatingReason');
