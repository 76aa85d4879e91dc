import type { MonthversaryGift } from '@/features/catalogue/rewards';
import { dayOrDash, RewardFact, RewardFacts, RewardHeading, Rule } from '@/features/loyalty/rewardPage/parts';
import { ButtonRedeem } from '@/features/loyalty/views/ButtonRedeem';
import type { Language } from '@/languages/types';
import { numberWithSeparator } from '@/utils/numbers';
import { isEmpty } from '@/utils/values';
import { HeroPage } from './HeroPage';
import { HowToUse } from './HowToUse';

type Props = {
  lang?: Language;
  /** Null while it loads. */
  reward?: MonthversaryGift | null;
  isExpired?: boolean;
  isRedeemed?: boolean;
  goBack?: () => unknown;
  onRefresh?: () => unknown;
  onPressButton?: () => unknown;
};

export function RedeemMonthversary({ lang = 'id', reward = {}, isExpired, isRedeemed, ...actions }: Props) {
  const isSpent = isRedeemed || isExpired;
  const note = isRedeemed ? 'myReward.title.redeemed' : 'myReward.title.expired';

  const footer = (
    <ButtonRedeem
      isPrice
      kCoin={numberWithSeparator(Number(reward?.price) || 0)}
      showSkelton={isEmpty(reward)}
      isDisabled={isSpent}
      note={isRedeemed ? 'myReward.title.rewardRedeemed' : 'myReward.title.rewardExpired'}
      onPress={() => actions.onPressButton?.()}
    />
  );

  return (
    <HeroPage
      title="myReward.navbar.reward"
      picture={reward && { image: reward.image, isGrey: isSpent, note }}
      goBack={actions.goBack}
      onRefresh={() => actions.onRefresh?.()}
      footer={footer}
    >
      <RewardFacts>
        <RewardHeading kind={reward?.[`category_${lang}`]} title={reward?.[`name_${lang}`] ?? ''} />
        <Rule />
        <RewardFact label="text.validUntil">{dayOrDash(reward?.expired_at, lang)}</RewardFact>
      </RewardFacts>
      <HowToUse title="text.desc" html={reward?.[`desc_${lang}`]} />
      <HowToUse title="myReward.title.howToUse" html={reward?.[`how_to_${lang}`]} />
    </HeroPage>
  );
}
