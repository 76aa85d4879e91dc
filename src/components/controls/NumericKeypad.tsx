import { viewStub } from '@/components/stubs';

/**
 * Exports the view that viewStub returns for the name 'NumericKeypad'.
 */
export const NumericKeypad = viewStub('NumericKeypad');
