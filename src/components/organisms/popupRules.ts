/*
 * Decides how a popup looks from its state, and whether the user is on a page that offers a
 * refresh, which also reads the current page from navigation. The HTTP status comes first: an
 * error look overrides the popup's own title and picture, and any status rules out the centred
 * layout.
 */
import type { PictureSource } from '@/components/controls/Image';
import { lookUp } from '@/components/controls/registry';
import { AppGetCurrentPage } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import type { PopupState } from '@/store/slices/popup';
import { popupPictures } from './popupPictures';

type Status = PopupState['httpErrorCode'];

export const isThrottled = (status: Status) => status === 429;
/**
 * Both ends, 500 and 599, are included; an absent status or 0 gives false.
 */
export const isBroken = (status: Status) => !!status && status >= 500 && status <= 599;
/** Such an error has a close icon, and its button reports. */
export const isAcknowledged = (status: Status) => status === 500 || status === 403;

export const isCentred = ({ variant, httpErrorCode }: PopupState) => !httpErrorCode && variant === 2;
export const fillsScreen = (popup: PopupState) => isCentred(popup) && popup.isFullScreen;

const refreshPages: (string | undefined)[] = [
  RouteConstant.DASHBOARDIJOIN,
  RouteConstant.ONBOARDING,
  RouteConstant.THELATEST,
];

/** There is nowhere to go back to from these pages, so a "too many requests" popup offers to refresh them. */
export const isOnRefreshPage = (currentPage?: string) =>
  refreshPages.includes(currentPage) || refreshPages.includes(AppGetCurrentPage());

/**
 * 403 borrows the look of a server error although `isBroken` is false for it. Any other status,
 * such as 404, gives undefined, and the popup's own title and picture apply.
 */
function errorLook(status: Status) {
  if (isThrottled(status)) return { title: 'errorHTTP.error429.title', picture: 'img-error-429' } as const;
  if (isBroken(status) || status === 403)
    return { title: 'errorHTTP.error500.title', picture: 'img-error-500' } as const;
  return undefined;
}

export const titleOf = (popup: PopupState) => errorLook(popup.httpErrorCode)?.title ?? popup.title;

export function pictureOf(popup: PopupState): PictureSource {
  const error = errorLook(popup.httpErrorCode);
  if (error) return error.picture;
  // A custom address goes before `imageType`, and the popup's `type` is looked up last.
  if (popup.customImage) return { uri: popup.customImage };
  if (popup.imageType) return { key: popup.imageType };
  const byDefault = isCentred(popup) ? 'img-popup-technic-v2' : 'img-popup-technic';
  return lookUp(popupPictures, { key: popup.type }) ?? byDefault;
}
