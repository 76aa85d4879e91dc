import { screenStub } from '@/components/stubs';

export const FormRequestGift = screenStub('FormRequestGift');
