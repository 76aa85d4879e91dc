import { screenStub } from '@/components/stubs';

export const Discover = screenStub('Discover');
