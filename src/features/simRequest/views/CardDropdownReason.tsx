import { viewStub } from '@/components/stubs';

export const CardDropdownReason = viewStub('CardDropdownReason');
