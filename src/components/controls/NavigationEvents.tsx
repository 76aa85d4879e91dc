import { viewStub } from '@/components/stubs';

/**
 * Exports the view that viewStub returns for the name 'NavigationEvents'.
 */
export const NavigationEvents = viewStub('NavigationEvents');
