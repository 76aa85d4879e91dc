/*
 * Builds the OnboardingContent view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const OnboardingContent = viewStub('OnboardingContent');
