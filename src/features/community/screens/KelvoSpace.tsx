import { screenStub } from '@/components/stubs';

export const KelvoSpace = screenStub('KelvoSpace');
