import { RouteConstant } from './routes';

export const homeRouteOf = ({ isActivated }: { isActivated: boolean }) =>
  isActivated ? RouteConstant.DASHBOARD : RouteConstant.DASHBOARDIJOIN;
