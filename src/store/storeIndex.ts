export * from './actionIndex';
export { useAppDispatch, useAppSelector, useLanguage } from './hooks';
export { store } from './store';
export type { AppDispatch, RootState, Thunk } from './types';
