import { CodeCard, type HeldCode } from '@/features/loyalty/rewardPage/CodeCard';
import { RewardFacts, RewardHeading, Rule, wordsIn, type Words } from '@/features/loyalty/rewardPage/parts';
import type { Language } from '@/languages/types';
import { HeroPage, type HeroBarProps } from './HeroPage';
import { HowToUse } from './HowToUse';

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
