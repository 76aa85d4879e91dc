import { viewStub } from '@/components/stubs';

export const Popup = viewStub('Popup');
