import { viewStub } from '@/components/stubs';

export const CardTakePhoto = viewStub('CardTakePhoto');
