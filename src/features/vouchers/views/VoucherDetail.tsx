import type { Language } from '@/languages/types';
import { CodeCard, type HeldCode } from '../rewardPage/CodeCard';
import { HeroPage, type HeroBarProps } from '../rewardPage/HeroPage';
import { HowToUse } from '../rewardPage/HowToUse';
import { RewardFacts, RewardHeading, Rule, wordsIn, type Words } from '../rewardPage/parts';

type Props = HeroBarProps & {
  lang?: Language;
  /** Absent while it loads. */
  voucher?: HeldCode & { image?: string; type?: string; title?: Words; description?: Words };
  onPressLink?: (address: string) => void;
};

export function VoucherDetail({ lang = 'id', voucher, onPressLink, ...bar }: Props) {
  return (
    <HeroPage
      {...bar}
      title="loyalty.header.detailReward"
      picture={
        voucher && {
          image: voucher.image,
          isGrey: voucher.isVoucherUsageEnded,
          note: 'loyalty.title.expiredVoucherCode',
        }
      }
    >
      <RewardFacts>
        <RewardHeading kind={voucher?.type} title={wordsIn(lang, voucher?.title)} />
        <Rule />
        <CodeCard voucher={voucher ?? {}} />
      </RewardFacts>
      <HowToUse html={wordsIn(lang, voucher?.description)} onPressLink={onPressLink} />
    </HeroPage>
  );
}
