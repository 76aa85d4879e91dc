import { screenStub } from '@/components/stubs';

export const Contact = screenStub('Contact');
