import { ModalCenter } from '@/components';
import { useLanguage } from '@/store/hooks';
import type { ReferralContent } from '@/store/slices/referral';
import { StickyCardAmpliro } from '../views/StickyCardAmpliro';

type Props = { content: ReferralContent; isGreeting: boolean; onClose: () => void };

export function ReferralNotes({ content, isGreeting, onClose }: Props) {
  const language = useLanguage();
  return (
    <>
      {!isGreeting && (
        <StickyCardAmpliro
          desc={content[`footer_roduz_text_${language}`]}
          totalPackages={content.referral_quota_value}
        />
      )}
      <ModalCenter
        visible={isGreeting}
        img={content.popup_image_mobile_v2}
        title={content[`popup_title_${language}`]}
        desc={content[`popup_message_${language}`]}
        translateButton
        titleButton="roduz.choosePackages.button.next"
        onPressButton={onClose}
        onRequestClose={onClose}
      />
    </>
  );
}
