import { screenStub } from '@/components/stubs';

export const UnregGuide = screenStub('UnregGuide');
