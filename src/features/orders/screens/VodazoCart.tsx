import { screenStub } from '@/components/stubs';

export const VodazoCart = screenStub('VodazoCart');
