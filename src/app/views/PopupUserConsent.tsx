/*
 * Builds the PopupUserConsent view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const PopupUserConsent = viewStub('PopupUserConsent');
