/*
 * Builds the `CardCheckHistory` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const CardCheckHistory = viewStub('CardCheckHistory');
