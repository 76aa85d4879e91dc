import { viewStub } from '@/components/stubs';

export const FooterCartVOdazo = viewStub('FooterCartVOdazo');
