import { Analytic } from '@/analytics/Analytic';
import { moderateScale, showPopup } from '@/components';
import { doNothing } from '@/store/shapes';
import type { AppDispatch, Thunk } from '@/store/types';

export function showLocationOffer(dispatch: AppDispatch, answers: Record<'onActivate' | 'onLater', () => unknown>) {
  void Analytic.onLboLoadPopupUpdates();
  void Analytic.onLboNoGps();
  dispatch(
    showPopup({
      type: 'promo-lbo',
      variant: 2,
      title: 'lbo.popup.title',
      desc: 'lbo.popup.desc',
      imageStyle: { width: moderateScale(124), height: moderateScale(152) },
      leftButtonTitle: 'lbo.popup.confirmButton',
      rightButtonTitle: 'lbo.popup.cancelButton',
      objectIdLeftButton: 'AktifLbo Roduz dan Vodazo',
      objectIdRightButton: 'LetterLbo Roduz dan Vodazo',
      onPressLeft: answers.onActivate,
      onPressRight: answers.onLater,
    }),
  );
}

export function showMockedLocation(dispatch: AppDispatch, onPressLeft: () => unknown) {
  dispatch(
    showPopup({
      type: 'promo',
      title: 'lbo.mockedPopup.title',
      desc: 'lbo.mockedPopup.desc',
      leftButtonTitle: 'lbo.mockedPopup.confirmButton',
      onPressLeft,
    }),
  );
}

export const warningIfMocked =
  (lookup: Thunk<{ isMocked: boolean }>): Thunk =>
  async dispatch => {
    if ((await dispatch(lookup)).isMocked) showMockedLocation(dispatch, doNothing);
  };
