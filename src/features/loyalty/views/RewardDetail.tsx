import { View } from 'react-native';
import {
  Color,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  Ribbon,
  ScrollView,
  sheet,
  Skeleton,
  Text,
  useInsets,
  width,
} from '@/components';
import { CONST } from '@/config/CONST';
import { transformText } from '@/languages/languageHelper';
import type { Language, TextKey } from '@/languages/types';
import type { RewardItem } from '@/store/rewardRecords';
import { doNothing } from '@/store/shapes';
import { REWARD_DEFAULT, REWARD_MONTHVERSARY, REWARD_REDEEMED } from '@/utils/constants';
import { numberWithSeparator } from '@/utils/numbers';
import { CodeCard } from '../rewardPage/CodeCard';
import {
  dayOrDash,
  RewardFact,
  RewardFacts,
  RewardHeading,
  RewardPicture,
  RewardProse,
  Rule,
  WaitingLines,
  wordsIn,
} from '../rewardPage/parts';
import { RewardRow } from '../rewardPage/RewardRow';
import { ButtonRedeem } from './ButtonRedeem';

type Variant = typeof REWARD_DEFAULT | typeof REWARD_REDEEMED | typeof REWARD_MONTHVERSARY;
type Reward = Partial<RewardItem> & { campaignLocation?: string };

type Props = {
  lang?: Language;
  reward?: Reward | null;
  variant?: Variant;
  isLoading?: boolean;
  notesImage?: TextKey | '';
  isImageDisabled?: boolean;
  notesButton?: TextKey | '';
  isButtonDisabled?: boolean;
  relatedReward?: (RewardItem | null)[];
  isLoadingRelated?: boolean;
  goBack?: () => unknown;
  onRefresh?: () => unknown;
  onPressShare?: () => unknown;
  onPressBrand?: (brand: RewardItem['brand']) => unknown;
  onPressButton?: () => unknown;
  onPressReward?: (reward: RewardItem) => unknown;
};

const WIDTH_KV = width - 2 * moderateScale(24);
const HEIGHT_KV = (WIDTH_KV * 104) / 156;

const BAR_ROOM = moderateScale(132);
const waitingCards = Array.from({ length: 6 }, () => null);

function Brand({ brand, onPress }: { brand: RewardItem['brand']; onPress: Props['onPressBrand'] }) {
  return (
    <View style={styles.row}>
      <Image source={{ uri: CONST.url.cms + brand.logo }} style={styles.logo} />
      <Text translate={false} numberOfLines={1} style={styles.wide}>
        {brand.name}
      </Text>
      {!!(brand.brand_id || brand.slug) && (
        <Pressable name="RewardBrand" role="link" onPress={() => onPress?.(brand)}>
          <Text caption lg bold underline color={Color.skyBlue125} text="button.seeDetail" />
        </Pressable>
      )}
    </View>
  );
}

type InfoProps = Pick<Props, 'onPressBrand'> & { reward: Reward; variant: Variant; lang: Language };

function Info({ reward, variant, lang, onPressBrand }: InfoProps) {
  const isGift = variant === REWARD_MONTHVERSARY;
  return (
    <RewardFacts>
      {reward.isLBO && variant === REWARD_DEFAULT && (
        <View testID="RewardLocation" style={styles.row}>
          <Text caption lg bold text="perkora.text.onlyIn" />
          <Image contentIcon source="kv-pin-alt-2" style={styles.pin} />
          <Text translate={false} caption lg style={styles.wide}>
            {reward.campaignLocation || transformText('lbo.section.locationPlaceholder', lang)}
          </Text>
        </View>
      )}
      <RewardHeading
        kind={isGift ? (reward.placeholder?.[lang] ?? reward.type) : reward.type}
        title={wordsIn(lang, reward.title)}
        price={isGift ? undefined : { amount: reward.kcoin, former: reward.fakeKcoin }}
      />
      {reward.brand?.isShow && !isGift && !reward.isTelco && <Brand brand={reward.brand} onPress={onPressBrand} />}
      <Rule />
      {variant === REWARD_REDEEMED ? (
        <CodeCard voucher={reward} />
      ) : (
        <RewardFact label="loyalty.text.validUntil">{dayOrDash(reward.expiredDate, lang, 'DD MMM YYYY')}</RewardFact>
      )}
      {(!reward.isTelco || reward.isSpecialEvent) && (
        <RewardFact label="loyalty.text.limitRedeem">{transformText('loyalty.text.limitRedeemValue', lang)}</RewardFact>
      )}
    </RewardFacts>
  );
}

export function RewardDetail(props: Props) {
  const { lang = 'id', variant = REWARD_DEFAULT, isLoading, relatedReward = [], isLoadingRelated } = props;
  const reward = props.reward ?? {};
  const isGift = variant === REWARD_MONTHVERSARY;
  const hasBar = variant !== REWARD_REDEEMED;
  const bottom = useInsets().bottom + (hasBar ? BAR_ROOM : METRICS.gutter.s);

  return (
    <View testID="RewardDetail" aria-busy={isLoading} style={styles.page}>
      <NavBar
        title="loyalty.header.detailReward"
        onPressLeft={props.goBack ?? doNothing}
        buttonRightIcon="kv-share-bold"
        onPressRight={reward.slug && variant === REWARD_DEFAULT ? (props.onPressShare ?? doNothing) : null}
      />
      <ScrollView
        refreshing={false}
        onRefresh={() => props.onRefresh?.()}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        {isLoading ? (
          <>
            <Skeleton width={WIDTH_KV} height={HEIGHT_KV} radius={METRICS.gutter.s} style={styles.picture} />
            <WaitingLines widths={['40%', '80%', '100%', '100%']} />
            <View style={styles.divider} />
            <WaitingLines widths={['40%', '100%', '80%']} />
          </>
        ) : (
          <>
            <RewardPicture
              image={reward.image}
              isGrey={props.isImageDisabled}
              note={props.notesImage}
              style={styles.picture}
            >
              <View style={styles.ribbons}>
                <Ribbon
                  isV2
                  isFirst
                  isLast
                  titleRibbon={reward.ribbon?.title[lang]}
                  colorRibbon={reward.ribbon?.color || Color.transparentGrey80}
                  titleColorRibbon={reward.ribbon?.textColor}
                />
              </View>
            </RewardPicture>
            <Info reward={reward} variant={variant} lang={lang} onPressBrand={props.onPressBrand} />
            <View style={styles.divider} />
            {isGift && <RewardProse isWhole title="text.desc" html={wordsIn(lang, reward.description)} />}
            <RewardProse
              isWhole={isGift}
              title="loyalty.text.howToUse"
              html={wordsIn(lang, isGift ? reward.how_to : reward.description)}
            />
          </>
        )}
        {!isGift && (isLoadingRelated || relatedReward.length > 0) && (
          <View testID="RelatedRewards">
            <View style={styles.divider} />
            <Text md bold role="heading" text="loyalty.text.titleRelatedReward" style={styles.related} />
            <RewardRow
              rewards={isLoadingRelated ? waitingCards : relatedReward}
              language={lang}
              onPress={props.onPressReward}
            />
          </View>
        )}
      </ScrollView>
      {hasBar && (
        <ButtonRedeem
          titleButton="loyalty.button.exchangeCoin"
          kCoin={isGift ? numberWithSeparator(Number(reward.kcoin) || 0) : String(reward.kcoin ?? 0)}
          isPrice={isGift}
          showSkelton={isLoading}
          isDisabled={props.isButtonDisabled}
          note={isLoading ? '' : props.notesButton}
          onPress={() => props.onPressButton?.()}
        />
      )}
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  picture: { alignSelf: 'center', width: WIDTH_KV, height: HEIGHT_KV, marginTop: xs, borderRadius: s },
  ribbons: { position: 'absolute', top: 0, right: 0, flexDirection: 'row' },
  row: { flexDirection: 'row', alignItems: 'center', gap: xs },
  wide: { flex: 1 },
  pin: { width: s, height: s },
  logo: { width: m, height: m, borderRadius: m / 2 },
  divider: { height: xs, backgroundColor: Color.grey15 },
  related: { marginTop: s, marginHorizontal: m },
});
