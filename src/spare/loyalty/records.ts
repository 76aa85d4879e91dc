export { transformItemReward as transformVoucher } from '@/features/catalogue/rewards';
