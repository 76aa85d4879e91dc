import { viewStub } from '@/components/stubs';

/**
 * Exports the view that viewStub returns for the name 'MenuItem'.
 */
export const MenuItem = viewStub('MenuItem');
