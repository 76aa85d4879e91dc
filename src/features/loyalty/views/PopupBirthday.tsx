import { viewStub } from '@/components/stubs';

export const PopupBirthday = viewStub('PopupBirthday');
