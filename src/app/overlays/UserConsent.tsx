import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { submitUserConsent } from '@/features/settings/actions';
import { useSwitch } from '@/features/settings/switches';
import type { UserConsentData } from '@/features/settings/types';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { INCLUDED_PAGE_FOR_USER_CONSENT_POPUP } from '@/utils/constants';
import { PopupUserConsent } from '@/features/start/views/PopupUserConsent';

type Props = { currentPage: string; terms?: UserConsentData; loadTerms: () => Promise<void> };

export function UserConsent({ currentPage, terms, loadTerms }: Props) {
  const language = useLanguage();
  const isSwitchedOn = useSwitch('USER_CONSENT');
  const userId = useAppSelector(state => state.profile.id);
  const isOwed = useAppSelector(({ profile }) => profile.isActivated && !profile.userConsent);
  // Remembers who agreed, so that the next user of this phone is still asked.
  const [answered, setAnswered] = useState<{ userId: typeof userId }>();
  const sentFor = useRef<typeof userId>(undefined);

  const isOnItsPage = INCLUDED_PAGE_FOR_USER_CONSENT_POPUP.some(page => page === currentPage);
  const shows = isOnItsPage && isOwed && isSwitchedOn && !(answered && answered.userId === userId);

  const onShow = useEffectEvent(() => terms || loadTerms());
  useEffect(() => {
    if (shows) void onShow();
  }, [shows]);

  async function agree() {
    if (!terms?.termsId || !terms.termsVersionId || sentFor.current === userId) return;
    sentFor.current = userId;
    await submitUserConsent({ body: { terms_id: terms.termsId, terms_version_id: terms.termsVersionId } });
    setAnswered({ userId });
  }

  const readTerms = () =>
    AppRouteNavigate(RouteConstant.HTMLVIEWPAGE, {
      content: terms?.description[language] ?? '',
      title: terms?.title[language] ?? '',
      translateTitle: false,
    });

  return shows ? <PopupUserConsent onPressButton={agree} onPressLink={readTerms} /> : null;
}
