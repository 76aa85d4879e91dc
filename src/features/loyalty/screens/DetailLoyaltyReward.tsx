import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    DETAILLOYALTYREWARD: { packageId?: string };
  }
}

export const DetailLoyaltyReward = screenStub('DetailLoyaltyReward');
