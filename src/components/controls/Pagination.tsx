import { viewStub } from '@/components/stubs';

export const Pagination = viewStub('Pagination');
