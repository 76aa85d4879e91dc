/*
 * Builds the `BannerDashboard` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const BannerDashboard = viewStub('BannerDashboard');
