/*
 * Builds the OnboardingImage view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const OnboardingImage = viewStub('OnboardingImage');
