/*
 * Builds the ModalMaintenancePartial view with viewStub, passing only its name.
 */
import { viewStub } from '@/components/stubs';

export const ModalMaintenancePartial = viewStub('ModalMaintenancePartial');
