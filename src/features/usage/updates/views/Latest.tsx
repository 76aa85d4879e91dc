/*
 * Builds the `Latest` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const Latest = viewStub('Latest');
