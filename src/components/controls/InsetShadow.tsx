/*
 * Exports the view that viewStub returns for the name 'InsetShadow'.
 */
import { viewStub } from '@/components/stubs';

export const InsetShadow = viewStub('InsetShadow');
