import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { TextParams } from '@/languages/types';
import { createSlice } from '../createSlice';

export type ToastRequest = {
  isShow?: boolean;
  title?: string | null;
  desc?: string;
  translate?: boolean;
  descTranslate?: boolean;
  params?: TextParams;
  iconLeft?: string;
  duration?: number;
  bottom?: number;
  multiline?: boolean;
  isFull?: boolean;
  showClose?: boolean;
  textColor?: string;
  background?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  descStyle?: StyleProp<TextStyle>;
};

export type ToastState = ToastRequest & {
  isShow: boolean;
  title: string | null;
  params: TextParams;
  duration: number;
  /** Grows with each request, so that the timer can start anew even when the content is the same. */
  requestId: number;
};

const initial: ToastState = { isShow: false, title: null, params: {}, duration: 500, requestId: 0 };

const slice = createSlice(initial, { onLogout: 'keep' });
export default slice;

export const showToast = slice.on<ToastRequest>('SHOW_TOAST', (state, request) => ({
  ...state,
  ...request,
  isShow: true,
  requestId: state.requestId + 1,
}));
export const hideToast = slice.onSignal('HIDE_TOAST', ({ requestId }) => ({ ...initial, requestId }));
