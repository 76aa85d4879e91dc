/*
 * Exports PopupMonthversary as a component made by viewStub.
 */
import { viewStub } from '@/components/stubs';

export const PopupMonthversary = viewStub('PopupMonthversary');
