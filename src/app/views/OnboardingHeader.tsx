/*
 * Builds the OnboardingHeader view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const OnboardingHeader = viewStub('OnboardingHeader');
