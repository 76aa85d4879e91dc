/*
 * Builds the ModalForceUpdate view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const ModalForceUpdate = viewStub('ModalForceUpdate');
