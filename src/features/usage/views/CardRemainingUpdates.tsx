/*
 * Builds the `CardRemainingUpdates` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const CardRemainingUpdates = viewStub('CardRemainingUpdates');
