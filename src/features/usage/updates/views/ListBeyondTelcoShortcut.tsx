/*
 * Builds the `ListBeyondTelcoShortcut` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const ListBeyondTelcoShortcut = viewStub('ListBeyondTelcoShortcut');
