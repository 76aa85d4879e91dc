/*
 * Exports what `viewStub` returns for the name it is given.
 */
import { viewStub } from '@/components/stubs';

export const CardEwallet = viewStub('CardEwallet');
