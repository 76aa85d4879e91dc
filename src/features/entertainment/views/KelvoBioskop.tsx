import { viewStub } from '@/components/stubs';

export const KelvoBioskop = viewStub('KelvoBioskop');
