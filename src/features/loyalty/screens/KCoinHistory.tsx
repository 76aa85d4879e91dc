import { screenStub } from '@/components/stubs';

export const KCoinHistory = screenStub('KCoinHistory');
