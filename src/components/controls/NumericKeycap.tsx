import { viewStub } from '@/components/stubs';

/**
 * Exports the view that viewStub returns for the name 'NumericKeycap'.
 */
export const NumericKeycap = viewStub('NumericKeycap');
