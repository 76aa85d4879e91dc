import { screenStub } from '@/components/stubs';

export const DeliverySim = screenStub('DeliverySim');
