/*
 * Builds the PopupNewInstall view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const PopupNewInstall = viewStub('PopupNewInstall');
