import { screenStub } from '@/components/stubs';

export const LastUsageActivity = screenStub('LastUsageActivity');
