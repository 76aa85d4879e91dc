import {
  dayOrDash,
  RewardFact,
  RewardFacts,
  RewardHeading,
  Rule,
  wordsIn,
  type Words,
} from '@/features/loyalty/rewardPage/parts';
import { ButtonRedeem } from '@/features/loyalty/views/ButtonRedeem';
import { ModalConfirmationRedeem } from '@/features/loyalty/views/ModalConfirmationRedeem';
import type { Language } from '@/languages/types';
import type { RewardItem } from '@/store/rewardRecords';
import { doNothing } from '@/store/shapes';
import { HeroPage, type HeroBarProps } from './HeroPage';
import { HowToUse } from './HowToUse';

type Reward = Partial<
  Pick<RewardItem, 'image' | 'type' | 'kcoin' | 'fakeKcoin' | 'expiredDate' | 'isAdsora' | 'slug'> &
    Record<'title' | 'description', Words>
>;

type Props = HeroBarProps & {
  lang?: Language;
  /** Null while it loads. */
  reward?: Reward | null;
  isRewardAvailable?: boolean;
  isNotEnough?: boolean;
  isBought?: boolean;
  isLBO?: boolean;
  modalVisible?: boolean;
  onPressShare?: () => unknown;
  onPressLink?: (address: string) => void;
  onPressButton?: () => unknown;
  redeemReward?: () => unknown;
  onPressBottom?: () => unknown;
};

function obstacleOf({ isRewardAvailable, isNotEnough, isBought }: Props) {
  if (!isRewardAvailable) return 'loyalty.button.rewardEmpty';
  if (isNotEnough) return 'loyalty.button.isNotEnough';
  return isBought ? 'loyalty.button.isBought' : '';
}

export function RedeemDetail(props: Props) {
  const { lang = 'id', reward = {}, modalVisible = false } = props;
  const obstacle = obstacleOf(props);
  const amount = Number(reward?.kcoin) || 0;

  const footer = (
    <>
      <ButtonRedeem
        titleButton="loyalty.button.exchangeCoin"
        kCoin={String(amount)}
        isDisabled={!!obstacle}
        note={obstacle}
        onPress={() => props.onPressButton?.()}
      />
      <ModalConfirmationRedeem
        lang={lang}
        modalVisible={modalVisible}
        kCoinAmount={amount}
        onConfirmPress={props.redeemReward}
        onCancelPress={props.onPressBottom}
      />
    </>
  );

  return (
    <HeroPage
      {...props}
      title="loyalty.header.detailReward"
      picture={reward && { image: reward.image, isGrey: !props.isRewardAvailable, note: 'title.empty' }}
      onPressShare={reward?.slug && !props.isLBO ? (props.onPressShare ?? doNothing) : undefined}
      footer={footer}
    >
      <RewardFacts>
        <RewardHeading
          kind={reward?.type}
          title={wordsIn(lang, reward?.title)}
          price={{ amount, former: reward?.fakeKcoin }}
        />
        <Rule />
        <RewardFact label={reward?.isAdsora ? 'text.validUntil' : 'loyalty.text.expiredValidUntil'}>
          {dayOrDash(reward?.expiredDate, lang)}
        </RewardFact>
      </RewardFacts>
      <HowToUse html={wordsIn(lang, reward?.description)} onPressLink={props.onPressLink} />
    </HeroPage>
  );
}
