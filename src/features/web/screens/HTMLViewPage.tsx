import { screenStub } from '@/components/stubs';

export const HTMLViewPage = screenStub('HTMLViewPage');
