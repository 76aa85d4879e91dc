import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { showPopup } from '@/components';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { store } from '@/store/store';

function report(handler: 'onLoadPopupAuthGM' | 'userClickOrderSimCard' | 'userClickLogin' | 'userClickClose') {
  insider[handler]();
  Analytic[handler]();
}

/** What a guest gets in place of anything that needs an account. */
export function navigateToJoinKelvo() {
  report('onLoadPopupAuthGM');
  store.dispatch(
    showPopup({
      variant: 2,
      type: 'guest',
      withIconClose: true,
      title: 'guestMode.popup.title',
      desc: 'guestMode.popup.desc',
      leftButtonTitle: 'guestMode.button.join',
      rightButtonTitle: 'guestMode.button.login',
      onPressLeft() {
        report('userClickOrderSimCard');
        AppRouteNavigate(RouteConstant.CHOOSEPACKAGE);
      },
      onPressRight() {
        report('userClickLogin');
        AppRouteNavigate(RouteConstant.AUTHMENU, { isLogin: true });
      },
      onPressClose: () => report('userClickClose'),
    }),
  );
}
