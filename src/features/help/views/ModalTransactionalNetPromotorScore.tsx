import { viewStub } from '@/components/stubs';

export const ModalTransactionalNetPromotorScore = viewStub('ModalTransactionalNetPromotorScore');
