import { viewStub } from '@/components/stubs';

export const PromoCodeInput = viewStub('PromoCodeInput');
