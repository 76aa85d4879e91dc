/*
 * Builds the `TheLatest` screen from its name through `screenStub`.
 */
import { screenStub } from '@/components/stubs';

export const TheLatest = screenStub('TheLatest');
