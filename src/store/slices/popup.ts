import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { TextParams } from '@/languages/types';
import { createSlice } from '../createSlice';

type PopupContent = {
  isShow: boolean;
  type: string;
  /** 2 is the centred layout. */
  variant: number;
  title: string;
  titleTranslate: boolean;
  titleParams: TextParams | null;
  desc: string;
  translate: boolean;
  descParams: TextParams | null;
  isDescHtml?: boolean;
  aboveTitle?: string;
  aboveTitleTranslate?: boolean;
  hideTitle?: boolean;
  hideDesc?: boolean;
  belowTitle?: ReactNode;
  content?: ReactNode;
  _renderer: (() => ReactNode) | null;
  footerView: (() => ReactNode) | null;
  isTitleFull: boolean;
  isFullScreen: boolean;
  imageType: string | null;
  customImage: string;
  isHideImage: boolean;
  httpErrorCode: number | null;
  navigation: readonly { name: string }[];
};

type PopupButtons = {
  leftButtonTitle: string;
  rightButtonTitle: string;
  /** Whether the title is translated; it has nothing to do with the look. */
  leftButtonTitleTransparent: boolean;
  rightButtonTitleTransparent: boolean;
  objectIdLeftButton: string;
  objectIdRightButton: string;
  topTransparent: boolean;
  bottomTransparent: boolean;
  withIconClose?: boolean;
  alwaysShow?: boolean;
  isHideLeftButton?: boolean;
  onPressLeft: (() => unknown) | null;
  onPressRight: (() => unknown) | null;
  onPressClose: (() => unknown) | null;
  onPressLink?: ((address: string) => unknown) | null;
};

type PopupStyles = {
  containerStyle: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  imageContainerStyle: StyleProp<ViewStyle>;
  imageStyle: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descStyle?: StyleProp<TextStyle>;
  aboveTitleStyle?: StyleProp<TextStyle>;
  httpErrorDesc?: StyleProp<TextStyle>;
  iconCloseStyle: StyleProp<TextStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  leftButtonStyle?: StyleProp<ViewStyle>;
  rightButtonStyle?: StyleProp<ViewStyle>;
  topBtnStyles: StyleProp<ViewStyle>;
  bottomBtnStyles: StyleProp<ViewStyle>;
};

export type PopupState = PopupContent & PopupButtons & PopupStyles;
export type PopupRequest = Partial<PopupState>;

const initial: PopupState = {
  isShow: false,
  type: 'default',
  title: 'popup.title.default',
  desc: 'popup.desc.default',
  variant: 1,
  translate: true,
  titleTranslate: true,
  titleParams: null,
  descParams: null,
  isTitleFull: false,
  isFullScreen: false,
  imageType: null,
  customImage: '',
  isHideImage: false,
  imageStyle: {},
  imageContainerStyle: {},
  containerStyle: {},
  iconCloseStyle: {},
  footerView: null,
  _renderer: null,
  leftButtonTitle: 'button.ok',
  rightButtonTitle: 'button.ok',
  leftButtonTitleTransparent: true,
  rightButtonTitleTransparent: true,
  objectIdLeftButton: '',
  objectIdRightButton: '',
  onPressLeft: null,
  onPressRight: null,
  onPressClose: null,
  topTransparent: false,
  bottomTransparent: true,
  topBtnStyles: {},
  bottomBtnStyles: {},
  httpErrorCode: null,
  navigation: [],
};

// An inherited callback would let "OK" on an error confirm the purchase that the popup before it asked about.
const ownBehaviour = (request: PopupRequest) => ({
  onPressLeft: request.onPressLeft ?? null,
  onPressRight: request.onPressRight ?? null,
  onPressClose: request.onPressClose ?? null,
  onPressLink: request.onPressLink ?? null,
  _renderer: request._renderer ?? null,
  footerView: request.footerView ?? null,
  isHideLeftButton: request.isHideLeftButton,
  alwaysShow: request.alwaysShow,
});

function applyRequest(state: PopupState, request: PopupRequest): PopupState {
  const hasOwnTitle = request.title !== undefined;
  const isAnotherPopup = request.isShow ?? (state.isShow && hasOwnTitle);
  return {
    ...state,
    ...request,
    ...(isAnotherPopup && ownBehaviour(request)),
    ...(hasOwnTitle && { httpErrorCode: request.httpErrorCode ?? null }),
  };
}

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

const resetAndShow = slice.on<boolean>('SET_DEFAULT_POPUP', (_, isShow) => ({ ...initial, isShow }));

export const setPopUp = slice.on('SET_POPUP', applyRequest);
export const clearPopUp = slice.reset('CLEAR_POPUP');
export const setDefaultPopup = (isShow = true) => resetAndShow(isShow);
export const setPopUpErrorHTTP = slice.on<number | null | undefined>('SET_POPUP_ERROR_HTTP', (_, status) => ({
  ...initial,
  isShow: true,
  httpErrorCode: status ?? null,
}));
export const setModalNavigation = slice.set('SET_MODAL_NAVIGATION', 'navigation');
