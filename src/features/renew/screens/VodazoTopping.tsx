import { screenStub } from '@/components/stubs';

export const VodazoTopping = screenStub('VodazoTopping');
