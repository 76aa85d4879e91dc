import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { showPopup } from '@/components';
import { CONST } from '@/config/CONST';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { store } from '@/store/store';
import { hostOf } from '@/utils/addresses';

const HELP_ARTICLE_PATH = '/v2/bantuan/detail/';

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

/** For a link in a popup's text: the web site's help articles have a screen of their own. */
export function navigateToLink(uri: string) {
  const [, alias] = uri.split(`${hostOf(CONST.url.website)}${HELP_ARTICLE_PATH}`);
  if (alias === undefined) AppRouteNavigate(RouteConstant.WEBVIEWPAGE, { uri });
  else AppRouteNavigate(RouteConstant.FAQDETAIL, { alias: alias.split(/[?#]/)[0] });
}
