import { viewStub } from '@/components/stubs';

export const FormInputText = viewStub('FormInputText');
