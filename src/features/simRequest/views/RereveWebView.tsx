import { viewStub } from '@/components/stubs';

export const RereveWebView = viewStub('RereveWebView');
