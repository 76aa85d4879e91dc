import { viewStub } from '@/components/stubs';

export const ReqSimPreActiveSuccessPayAtLocation = viewStub('ReqSimPreActiveSuccessPayAtLocation');
