import { viewStub } from '@/components/stubs';

export const Button = viewStub('Button');
