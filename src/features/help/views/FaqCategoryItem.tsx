/*
 * Exports a stub that viewStub makes under this name.
 */
import { viewStub } from '@/components/stubs';

export const FaqCategoryItem = viewStub('FaqCategoryItem');
