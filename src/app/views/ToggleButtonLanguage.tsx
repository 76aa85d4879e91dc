/*
 * Builds the ToggleButtonLanguage view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const ToggleButtonLanguage = viewStub('ToggleButtonLanguage');
