import { screenStub } from '@/components/stubs';

export const KelvoSpaceDetail = screenStub('KelvoSpaceDetail');
