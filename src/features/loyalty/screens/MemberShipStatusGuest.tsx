import { screenStub } from '@/components/stubs';

export const MemberShipStatusGuest = screenStub('MemberShipStatusGuest');
