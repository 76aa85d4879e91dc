import { viewStub } from '@/components/stubs';

export const CardComicVariant = viewStub('CardComicVariant');
