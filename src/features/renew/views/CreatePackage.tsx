import { viewStub } from '@/components/stubs';

export const CreatePackage = viewStub('CreatePackage');
