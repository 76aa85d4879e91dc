/*
 * Builds the `ListLastThreeTransaction` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const ListLastThreeTransaction = viewStub('ListLastThreeTransaction');
