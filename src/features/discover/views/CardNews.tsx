import { viewStub } from '@/components/stubs';

export const CardNews = viewStub('CardNews');
