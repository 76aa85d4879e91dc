/*
 * Builds the `CardLastUsageActivity` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const CardLastUsageActivity = viewStub('CardLastUsageActivity');
