import { screenStub } from '@/components/stubs';

export const KStampHistory = screenStub('KStampHistory');
