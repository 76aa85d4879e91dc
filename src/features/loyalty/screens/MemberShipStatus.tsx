import { screenStub } from '@/components/stubs';

export const MemberShipStatus = screenStub('MemberShipStatus');
