import { viewStub } from '@/components/stubs';

export const GiftHistoryList = viewStub('GiftHistoryList');
