/*
 * Builds the OnboardingImageIndicator view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const OnboardingImageIndicator = viewStub('OnboardingImageIndicator');
