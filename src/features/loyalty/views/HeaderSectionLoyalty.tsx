import { viewStub } from '@/components/stubs';

export const HeaderSectionLoyalty = viewStub('HeaderSectionLoyalty');
