export { CreditList as BundleCreditGift } from '@/features/join/views/CreditList';
