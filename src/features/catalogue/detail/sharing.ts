import { CONST } from '@/config/CONST';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { ShownProduct } from '@/store/slices/products';
import { AUTORENEWAL_PACKAGE, NONTELCO, PREDEFINED_PACKAGE } from '@/utils/constants/orders';

const linkTypes: Record<string, string | undefined> = {
  [PREDEFINED_PACKAGE]: 'request_vodazo_package',
  [AUTORENEWAL_PACKAGE]: 'autorenewal_package',
};

/** Nothing for a product that is not to be shared. */
export function shareMessageOf(product: ShownProduct, language: Language) {
  const site = CONST.url.website;
  if (product.type === NONTELCO) {
    const link = `${site}/deeplink/products?detail=${encodeURIComponent(product.data?.slug ?? '')}`;
    return transformText('nontelco.deeplink.detail', language, { link });
  }

  const linkType = linkTypes[product.type ?? PREDEFINED_PACKAGE];
  if (!linkType || product.data?.isSpecialPackage) return undefined;
  const link = `${site}/deeplink?type=${linkType}&planId=${encodeURIComponent(product.data?.id ?? '')}`;
  return `Ada Paket Data menarik nih di Kelvo! Coba klik ${link} atau langsung cek di aplikasi nya yuk💙🧡💚`;
}
