/*
 * Builds the OnboardingContentButton view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const OnboardingContentButton = viewStub('OnboardingContentButton');
