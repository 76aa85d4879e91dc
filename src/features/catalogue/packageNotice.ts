import { showPopup } from '@/components';
import { navigateToLink } from '@/features/web/textLinks';
import type { BundleItem } from '@/store/catalogueRecords';
import { doNothing } from '@/store/shapes';

/** What a package with `isPopup` has to say before it is taken. */
export function showPackageNotice({ popup }: Pick<BundleItem, 'popup'>, onAccept: () => unknown) {
  const { title, desc, htmlDesc, img } = popup ?? {};
  return showPopup({
    type: 'successUpdate',
    translate: false,
    titleTranslate: false,
    title: title ?? '',
    desc: htmlDesc || desc || '',
    isDescHtml: !!htmlDesc,
    ...(img ? { customImage: img } : { imageType: 'img-popup-buy-packages' }),
    onPressLink: navigateToLink,
    onPressLeft: onAccept,
    rightButtonTitle: 'button.later3',
    onPressRight: doNothing,
  });
}
