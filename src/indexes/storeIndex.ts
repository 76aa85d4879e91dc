export * from './actionIndex';
export { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
export { store } from '@/store/store';
export type { AppDispatch, RootState, Thunk } from '@/store/types';
