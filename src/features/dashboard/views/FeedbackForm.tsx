import { viewStub } from '@/components/stubs';

export const FeedbackForm = viewStub('FeedbackForm');
