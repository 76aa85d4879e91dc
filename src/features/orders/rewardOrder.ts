import type { OrderDetail } from '@/store/slices/order';
import { getStatusIsRewardMonthversary, getStatusVoucherReferral } from '@/utils/orderStatus';

type PackageId = string | number | undefined;

const wholeNumber = (id: PackageId) => parseInt(String(id), 10);

export const isSamePackage = (one: PackageId, other: PackageId) => wholeNumber(one) === wholeNumber(other);

export const isOrderOfReward = (detail: OrderDetail, packageId: PackageId) =>
  getStatusVoucherReferral(detail) ||
  getStatusIsRewardMonthversary(detail) ||
  detail.items.some(({ plan_id }) => isSamePackage(plan_id, packageId));
