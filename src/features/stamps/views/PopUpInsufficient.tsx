import { viewStub } from '@/components/stubs';

export const PopUpInsufficient = viewStub('PopUpInsufficient');
