import { screenStub } from '@/components/stubs';

export const UsagePlanGuest = screenStub('UsagePlanGuest');
