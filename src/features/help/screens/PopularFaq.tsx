import { screenStub } from '@/components/stubs';

export const PopularFaq = screenStub('PopularFaq');
