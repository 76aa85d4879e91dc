import { viewStub } from '@/components/stubs';

export const ListHistoryKcoin = viewStub('ListHistoryKcoin');
