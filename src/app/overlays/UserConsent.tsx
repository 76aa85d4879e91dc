/*
 * Asks an activated user who has not yet given consent to agree to the terms, on the listed pages
 * only. UserConsent decides whether the bar shows, and ConsentBar fetches the terms, sends the
 * agreement and opens the text for reading. Both the agreement and the reading go through
 * findTerms, so either works even if the load made on showing has brought nothing.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { underCover } from '@/api/underCover';
import { briefly } from '@/components/kit/calls';
import { useScreenCalls } from '@/components/kit/useScreenCalls';
import { submitUserConsent } from '@/features/settings/actions';
import { useSwitch } from '@/features/settings/switches';
import type { UserConsentData } from '@/features/settings/types';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { INCLUDED_PAGE_FOR_USER_CONSENT_POPUP } from '@/utils/constants';
import { PopupUserConsent } from '@/features/start/views/PopupUserConsent';

type Terms = { terms?: UserConsentData; loadTerms: () => Promise<UserConsentData | undefined> };

function ConsentBar({ terms, loadTerms, onAgreed }: Terms & { onAgreed: () => void }) {
  const language = useLanguage();
  const { ask, send } = useScreenCalls();

  // Loads ahead when the bar appears, unless the terms are already there. As an effect event it
  // sees the current props without being a dependency, so the load runs on mount and not at each
  // redraw.
  const onShow = useEffectEvent(() => terms || loadTerms());
  useEffect(() => void onShow(), []);

  // Prefers the terms already at hand and loads them otherwise. Finding none throws, which stops
  // agree before it submits and keeps readTerms from navigating.
  const findTerms: Thunk<UserConsentData> = async dispatch => {
    const found = terms ?? (await dispatch(underCover(loadTerms)));
    if (!found) throw 'no_terms';
    return found;
  };

  // The order matters: onAgreed hides the bar, so it runs only after the awaited submission. A
  // rejection that gets this far leaves the bar up for another try.
  const agree: Thunk = async dispatch => {
    const { termsId, termsVersionId } = await dispatch(findTerms);
    const body = { terms_id: termsId, terms_version_id: termsVersionId };
    await dispatch(underCover(briefly(() => submitUserConsent({ body }))));
    onAgreed();
  };

  const readTerms = () =>
    ask(findTerms, {
      // The title is already in the user's language, so the page is told not to translate it.
      onDone: ({ description, title }) =>
        AppRouteNavigate(RouteConstant.HTMLVIEWPAGE, {
          content: description[language],
          title: title[language],
          translateTitle: false,
        }),
    });

  return <PopupUserConsent onPressButton={() => send(agree)} onPressLink={readTerms} />;
}

export function UserConsent({ currentPage, ...terms }: Terms & { currentPage: string }) {
  const isSwitchedOn = useSwitch('USER_CONSENT');
  const userId = useAppSelector(state => state.profile.id);
  const isOwed = useAppSelector(({ profile }) => profile.isActivated && !profile.userConsent);
  // Remembers who agreed, so that the next user of this phone is still asked.
  const [answered, setAnswered] = useState<{ userId: typeof userId }>();

  const isOnItsPage = INCLUDED_PAGE_FOR_USER_CONSENT_POPUP.some(page => page === currentPage);
  // If user A agrees, answered holds A's id and the bar goes at once, without waiting for the
  // profile to change. If B then signs in, the ids differ and the bar can show again. The id sits
  // in an object so that an undefined id is not mistaken for nobody having answered.
  const shows = isOnItsPage && isOwed && isSwitchedOn && !(answered && answered.userId === userId);
  return shows ? <ConsentBar {...terms} onAgreed={() => setAnswered({ userId })} /> : null;
}
