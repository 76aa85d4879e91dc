import type { ScreenProps } from '@/navigation/routes';
import { MemberHub } from '../hub/MemberHub';
import { useHubVisited } from '../hub/useHubVisited';

declare module '@/navigation/routes' {
  interface RouteParams {
    KTAINMENT: { isNotifKcoin?: boolean | string };
  }
}

export function KTainment(props: ScreenProps<'KTAINMENT'>) {
  return useHubVisited() ? <MemberHub {...props} /> : null;
}
