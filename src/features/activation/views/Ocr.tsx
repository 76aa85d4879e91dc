import { viewStub } from '@/components/stubs';

export const Ocr = viewStub('Ocr');
