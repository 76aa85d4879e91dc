/*
 * Builds the OnboardingWebView view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const OnboardingWebView = viewStub('OnboardingWebView');
