export * from '@/spare/constants';
export * from '@/utils/constants';
