import { viewStub } from '@/components/stubs';

export const AddOnGroupList = viewStub('AddOnGroupList');
