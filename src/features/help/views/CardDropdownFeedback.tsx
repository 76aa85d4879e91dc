import { viewStub } from '@/components/stubs';

export const CardDropdownFeedback = viewStub('CardDropdownFeedback');
