/*
 * Builds the ModalMaintenance view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const ModalMaintenance = viewStub('ModalMaintenance');
