export { transformItemReward as transformVoucher } from '@/features/loyalty/records';
