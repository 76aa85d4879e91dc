/*
 * Exports what `viewStub` builds under this name and adds nothing to it.
 */
import { viewStub } from '@/components/stubs';

export const TouchableWithoutFeedback = viewStub('TouchableWithoutFeedback');
