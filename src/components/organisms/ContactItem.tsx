import { viewStub } from '@/components/stubs';

export const ContactItem = viewStub('ContactItem');
