/*
 * Builds the `CardTopup` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const CardTopup = viewStub('CardTopup');
