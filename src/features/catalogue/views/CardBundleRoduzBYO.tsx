/*
 * Makes its component with `viewStub`, passing the component's own name.
 */
import { viewStub } from '@/components/stubs';

export const CardBundleRoduzBYO = viewStub('CardBundleRoduzBYO');
