import { viewStub } from '@/components/stubs';

export const CardDisclaimer = viewStub('CardDisclaimer');
