/*
 * The export is whatever `viewStub` builds for this name.
 */
import { viewStub } from '@/components/stubs';

export const CardPayment = viewStub('CardPayment');
