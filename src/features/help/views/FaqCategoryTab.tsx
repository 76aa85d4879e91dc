import { viewStub } from '@/components/stubs';

export const FaqCategoryTab = viewStub('FaqCategoryTab');
