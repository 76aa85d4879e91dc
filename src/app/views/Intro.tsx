/*
 * Builds the Intro view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const Intro = viewStub('Intro');
