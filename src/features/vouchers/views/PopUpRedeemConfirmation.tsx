import { viewStub } from '@/components/stubs';

export const PopUpRedeemConfirmation = viewStub('PopUpRedeemConfirmation');
