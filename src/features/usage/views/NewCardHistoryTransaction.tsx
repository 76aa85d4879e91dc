/*
 * Builds the `NewCardHistoryTransaction` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const NewCardHistoryTransaction = viewStub('NewCardHistoryTransaction');
