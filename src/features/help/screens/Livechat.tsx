import { screenStub } from '@/components/stubs';

export const Livechat = screenStub('Livechat');
