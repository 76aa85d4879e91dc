import { screenStub } from '@/components/stubs';

export const WebViewPage = screenStub('WebViewPage');
