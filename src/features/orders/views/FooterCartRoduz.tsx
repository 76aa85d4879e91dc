import { viewStub } from '@/components/stubs';

export const FooterCartRoduz = viewStub('FooterCartRoduz');
