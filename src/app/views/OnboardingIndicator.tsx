/*
 * Builds the OnboardingIndicator view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const OnboardingIndicator = viewStub('OnboardingIndicator');
