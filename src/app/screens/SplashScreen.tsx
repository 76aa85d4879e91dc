/*
 * Builds the SplashScreen screen with screenStub, passing only its name.
 */
import { screenStub } from '@/components/stubs';

export const SplashScreen = screenStub('SplashScreen');
