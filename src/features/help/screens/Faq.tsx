import { screenStub } from '@/components/stubs';

export const Faq = screenStub('Faq');
