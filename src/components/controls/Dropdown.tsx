/*
 * Exports a view stub made under the name Dropdown.
 */
import { viewStub } from '@/components/stubs';

export const Dropdown = viewStub('Dropdown');
