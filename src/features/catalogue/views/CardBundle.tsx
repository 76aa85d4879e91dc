import { viewStub } from '@/components/stubs';

export const CardBundle = viewStub('CardBundle');
