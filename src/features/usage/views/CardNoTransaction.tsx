/*
 * Builds the `CardNoTransaction` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const CardNoTransaction = viewStub('CardNoTransaction');
