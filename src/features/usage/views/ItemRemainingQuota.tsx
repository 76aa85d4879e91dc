/*
 * Builds the `ItemRemainingQuota` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const ItemRemainingQuota = viewStub('ItemRemainingQuota');
