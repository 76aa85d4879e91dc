import { viewStub } from '@/components/stubs';

export const OnboardingBackground = viewStub('OnboardingBackground');
