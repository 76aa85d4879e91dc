/*
 * Builds the `CardItemTotalQuota` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const CardItemTotalQuota = viewStub('CardItemTotalQuota');
