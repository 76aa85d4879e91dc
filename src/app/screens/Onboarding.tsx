/*
 * Builds the Onboarding screen with screenStub, passing only its name.
 */
import { screenStub } from '@/components/stubs';

export const Onboarding = screenStub('Onboarding');
