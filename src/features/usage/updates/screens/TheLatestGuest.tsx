/*
 * Builds the `TheLatestGuest` screen from its name through `screenStub`.
 */
import { screenStub } from '@/components/stubs';

export const TheLatestGuest = screenStub('TheLatestGuest');
