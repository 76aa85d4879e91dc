import { screenStub } from '@/components/stubs';

export const SelfieFotoKTP = screenStub('SelfieFotoKTP');
