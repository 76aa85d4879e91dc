import { viewStub } from '@/components/stubs';

export const CreditList = viewStub('CreditList');
