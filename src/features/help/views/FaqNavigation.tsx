import { viewStub } from '@/components/stubs';

export const FaqNavigation = viewStub('FaqNavigation');
