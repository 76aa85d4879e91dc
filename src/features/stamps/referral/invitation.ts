import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { useOneAtATime } from '@/components';
import type { Language } from '@/languages/types';
import { share, showSystemAlert } from '@/libraries';
import { useAppSelector } from '@/store/hooks';
import type { ReferralContent } from '@/store/slices/referral';
import type { RootState } from '@/store/types';

/** Nothing while nobody knows whether the pending code is good: no page may promise its bonus then. */
export const selectAcceptedReferral = ({ referral, order }: RootState) =>
  referral.code && [referral.acceptedCode, order.detail?.referral_code].includes(referral.code) ? referral : undefined;

/** Empty until both content and code are held, as is the message. */
export function selectShareUrl({ referral: { cmsContent }, profile: { referralCode } }: RootState) {
  if (!cmsContent?.share_url || !referralCode) return '';
  return `${cmsContent.share_url}${encodeURIComponent(referralCode)}&action=referral&type=referral`;
}

export function selectShareMessage(state: RootState) {
  const link = selectShareUrl(state);
  return link && `${state.referral.cmsContent?.[`share_message_${state.profile.languagePreference}`] ?? ''} ${link}`;
}

/** The programme's title, as it reads inside a sentence. */
export const bonusInSentence = (content: ReferralContent | null, language: Language) =>
  (content?.[`referral_code_title_${language}`] ?? '').toLowerCase().replace('gb', 'GB');

/** What a share button needs. A page that was opened before the message was ready takes the store's. */
export function useShareButton({ message: given, isReported }: { message?: string; isReported?: boolean }) {
  const held = useAppSelector(selectShareMessage);
  const userId = useAppSelector(state => state.profile.id);
  const oneAtATime = useOneAtATime();
  const message = given || held;

  async function send() {
    if (isReported) {
      void Analytic.ShareReferralCode();
      void insider.onClickShareReferral(userId);
    }
    await share({ message }).catch((error: Error) => showSystemAlert(error.message));
  }

  return { name: 'ShareReferralBtn', disabled: !message, onPress: () => oneAtATime(send) };
}
