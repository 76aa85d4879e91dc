/*
 * Creates the `CardKstamp` export through `viewStub`, with no markup here.
 */
import { viewStub } from '@/components/stubs';

export const CardKstamp = viewStub('CardKstamp');
