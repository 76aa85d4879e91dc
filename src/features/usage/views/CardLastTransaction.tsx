/*
 * Builds the `CardLastTransaction` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const CardLastTransaction = viewStub('CardLastTransaction');
