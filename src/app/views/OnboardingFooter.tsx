import { viewStub } from '@/components/stubs';

export const OnboardingFooter = viewStub('OnboardingFooter');
