import { screenStub } from '@/components/stubs';

export const PersonalizeTopping = screenStub('PersonalizeTopping');
