/*
 * Exports a placeholder made by `viewStub` under the name `ModalLoading`.
 */
import { viewStub } from '@/components/stubs';

export const ModalLoading = viewStub('ModalLoading');
