import { viewStub } from '@/components/stubs';

export const AddOnList = viewStub('AddOnList');
