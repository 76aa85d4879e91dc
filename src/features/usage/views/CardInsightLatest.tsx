/*
 * Builds the `CardInsightLatest` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const CardInsightLatest = viewStub('CardInsightLatest');
