import { viewStub } from '@/components/stubs';

export const CardDropdown = viewStub('CardDropdown');
