import { screenStub } from '@/components/stubs';

export const FormGift = screenStub('FormGift');
