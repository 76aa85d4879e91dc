import { useNow } from '@/components';
import { ModalLevelUp } from '@/features/loyalty/views/ModalLevelUp';
import { PopupNewInstall } from '@/features/start/views/PopupNewInstall';
import type { Language } from '@/languages/types';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import type { ChangelogEntry } from '@/store/slices/setting';
import { getLoyaltyPeriod } from '@/utils/dates';
import type { PerkoraKind } from '../popups/perkora';

const perkoraTexts = {
  welcome: { title: 'perkora.popup.welcomeTitle', desc: 'perkora.popup.welcomeDesc' },
  levelup: { title: 'perkora.popup.levelUpTitle', desc: 'perkora.popup.levelUpDesc' },
  reset: { title: 'perkora.popup.resetTitle', desc: 'perkora.popup.resetDesc' },
} as const;

type Props = {
  lang: Language;
  news?: ChangelogEntry;
  member: LoyaltyProfile | null;
  isWhatsNewVisible: boolean;
  isPerkoraVisible: boolean;
  perkoraKind: PerkoraKind;
  onPressPopupNewVersion: () => void;
  onPressOkeyPerkora: () => void;
  onPressSeeBenefit: () => void;
};

export function UpdatesPopups({ lang, news, member, perkoraKind, ...props }: Props) {
  const { period, year } = getLoyaltyPeriod(lang, true, useNow());
  return (
    <>
      {news && (
        <PopupNewInstall
          title={news.title}
          desc={news.desc}
          cta={news.cta}
          imageUri={news.image_illustration}
          isVisible={props.isWhatsNewVisible}
          onPress={props.onPressPopupNewVersion}
        />
      )}
      {member && (
        <ModalLevelUp
          modalVisible={props.isPerkoraVisible}
          typeModal={perkoraKind}
          content={perkoraTexts[perkoraKind]}
          date={period}
          year={String(year)}
          levelName={member.title[lang]}
          kcoin={String(member.kcoin ?? 0)}
          imagePerkora={member.imagePerkora}
          bgImageLevelUp={member.bgImageLevelUp}
          onPressOkey={props.onPressOkeyPerkora}
          onPressSeeBenefit={props.onPressSeeBenefit}
        />
      )}
    </>
  );
}
