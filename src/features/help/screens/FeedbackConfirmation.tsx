import { screenStub } from '@/components/stubs';

export const FeedbackConfirmation = screenStub('FeedbackConfirmation');
