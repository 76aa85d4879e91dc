import { screenStub } from '@/components/stubs';

export const VodazoPackage = screenStub('VodazoPackage');
