export { reducer } from './reducer';

export * from './slices/analytic';
export * from './slices/api';
export * from './slices/auth';
export * from './slices/deeplink';
export * from './slices/lbo';
export * from './slices/livechat';
export * from './slices/modal';
export * from './slices/notification';
export * from './slices/onboarding';
export * from './slices/popup';
export * from './slices/profile';
export * from './slices/setting';
export * from './slices/skeleton';
export * from './slices/toast';
export { forgetUser } from '@/features/auth/session';
