/*
 * Exports a placeholder made by `viewStub` under the name `Modal`.
 */
import { viewStub } from '@/components/stubs';

export const Modal = viewStub('Modal');
