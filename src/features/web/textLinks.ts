import { CONST } from '@/config/CONST';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { hostOf } from '@/utils/addresses';

const HELP_ARTICLE_PATH = '/v2/bantuan/detail/';

/** For a link in a popup's text: the web site's help articles have a screen of their own. */
export function navigateToLink(uri: string) {
  const [, alias] = uri.split(`${hostOf(CONST.url.website)}${HELP_ARTICLE_PATH}`);
  if (alias === undefined) AppRouteNavigate(RouteConstant.WEBVIEWPAGE, { uri });
  else AppRouteNavigate(RouteConstant.FAQDETAIL, { alias: alias.split(/[/?#]/)[0] });
}
