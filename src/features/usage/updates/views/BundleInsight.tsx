/*
 * Builds the `BundleInsight` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const BundleInsight = viewStub('BundleInsight');
