import { screenStub } from '@/components/stubs';

export const ListToppingsGift = screenStub('ListToppingsGift');
