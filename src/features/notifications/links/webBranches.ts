import { build } from '@/config/build';
import { CONST } from '@/config/CONST';
import { openOutside } from '@/features/web/outsideLinks';
import { AppRoutePushStack } from '@/navigation/reference';
import { homeRouteOf, runtimeRoute, type RouteEntry } from '@/navigation/routes';
import { store } from '@/store/store';
import { isWebAddress } from '@/utils/addresses';
import { createEncryptedUriForWebParams } from '@/utils/partnerPages';
import { openInAppBrowser } from '@/utils/webPages';
import { isFromInbox } from './conditions';
import type { LinkRun } from './types';

/** The games portal and the horoscope learn from the address who reads them. */
export function withUserCode(address: string) {
  const { bearerToken, id } = store.getState().profile;
  if (address.includes('mini-games')) return createEncryptedUriForWebParams(address, `Bearer ${bearerToken}`);
  return address.includes('ramalan') ? createEncryptedUriForWebParams(address, id, build.SECRET_STRING) : address;
}

async function openInBrowser(params: LinkRun['params'], uri = '') {
  if (!isWebAddress(uri)) return;
  await openInAppBrowser(withUserCode(uri)).catch(() =>
    AppRoutePushStack([{ name: runtimeRoute('WEBVIEWPAGE'), params: { ...params, uri } }]),
  );
}

export const openHoroscope = ({ params }: LinkRun) => openInBrowser({}, params.url);

const webPage = (params: LinkRun['params']): RouteEntry => ({ name: runtimeRoute('WEBVIEWPAGE'), params });

function fromInbox(run: LinkRun) {
  const [, article] = (run.params.uri ?? '').split(`${CONST.url.website}/v2/bantuan/detail/`);
  if (article) return AppRoutePushStack([{ name: 'FAQDETAIL', params: { alias: article.split(/[/?#]/)[0] } }]);
  AppRoutePushStack([...(isFromInbox(run) ? [] : [{ name: homeRouteOf(run.profile) }]), webPage(run.params)]);
}

export function openWebPage(run: LinkRun) {
  if (run.option.page === 'NOTIFICATION') return fromInbox(run);
  if (run.params.isInAppBrowser) return openInBrowser(run.params, run.params.uri);
  AppRoutePushStack([webPage(run.params)]);
}

export async function openOtherApp({ params: { link = '' } }: LinkRun) {
  if (!(await openOutside(link))) throw 'Nothing opens this address';
}
