import { screenStub } from '@/components/stubs';

export const LinkPaymentWebView = screenStub('LinkPaymentWebView');
