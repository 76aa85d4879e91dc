import { viewStub } from '@/components/stubs';

export const FrequentlyQuestionItem = viewStub('FrequentlyQuestionItem');
