import { screenStub } from '@/components/stubs';

export const Feedback = screenStub('Feedback');
