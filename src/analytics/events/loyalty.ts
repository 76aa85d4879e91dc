/*
 * Declares the events for rewards, kCoin history, tiering and the perkora popups. Most rows bind a
 * fixed name to the payload keys that the caller supplies. A local factory, timed, serves rows
 * whose payload comes from the timeAndDate helper instead. Only a successful redemption does more,
 * sending an event and also reporting a conversion.
 */
import { reportConversion } from '../attribution/conversions';
import { inProduction } from '../guards';
import type { Fields } from '../params';
import { timeAndDate } from '../stamps';
import { event, eventsBuilding, eventWith, openEvent, send } from './rows';

type Reward = 'rewards_id' | 'rewards_cost' | 'rewards_name' | 'rewards_category' | 'rewards_type';
/**
 * Seven keys: the five of Reward plus time and date, which the caller must provide. Handlers made
 * with timed don't ask for them.
 */
type TimedReward = Reward | 'time' | 'date';
/**
 * The values for the conversion report, not for the event: three keys overlap with Reward and
 * total_kCoin is added.
 */
type Redeemed = 'rewards_cost' | 'rewards_id' | 'rewards_name' | 'total_kCoin';

/**
 * Uses timeAndDate itself as the payload builder, so a change to what that helper returns changes
 * the payload of the history and reward-detail views.
 */
const timed = eventsBuilding(timeAndDate);

/**
 * KTainment_rewards_click appears twice here, once without a screen and once on 'KTainment', and
 * the dashboard tab menu sends it as well, so renaming it in one place splits the figures. The
 * welcome, level-up and reset popups follow one pattern: a base name on load, then the same name
 * with _OK or _benefit for the buttons. perkora_levelUp thus leads to perkora_levelUp_OK and
 * perkora_levelUp_benefit.
 */
export const analyticLoyalty = {
  onPressRewardTab: event('reward_tab_click', 'KTainment_Play'),
  onLoadLoyaltyPage: openEvent('loyalty_page_screenView'),
  onClickExchangekstamp: openEvent('kStamp_click'),
  onClickMission: event('dailyMissions_click'),
  onLoadHistorykCoin: timed('history_kCoin_screenView'),
  onClickEarnTabHistorykCoin: event('earned_tab_history_kCoin_click'),
  onClickSpendTabHistorykCoin: event('spend_tab_history_kCoin_click'),
  onLoadRewardLoyaltyPage: eventWith<'loyalty_points'>('rewards_screenView', 'Rewards'),
  onClickPromoReward: eventWith<TimedReward>('rewardsHighlightCard_click'),
  onClickSeeAllRewardByCategory: eventWith<'category' | 'time' | 'date'>('SeeAllRewards_click'),
  onLoadRewardListByCategory: eventWith<'time' | 'date', 'category'>('rewardsCategory_screenView'),
  onClickRewardAtRewardList: eventWith<TimedReward>('rewardsCard_click'),
  onClickRewardAtRewardCategory: eventWith<Reward>('rewardsCategory_click'),
  onLoadDetailLoyaltyReward: timed('rewardsDetail_screenView'),
  onClickRedeemLoyaltyReward: eventWith<TimedReward>('redeem_click'),
  onClickConfirmRedeemLoyaltyReward: eventWith<TimedReward>('confirmRedeem_click'),
  onClickCancelRedeemLoyaltyReward: eventWith<TimedReward>('cancelRedeem_click'),
  onLoadSuccessRedeemLoyaltyReward: inProduction((reward: Fields<TimedReward>, values: Fields<Redeemed>) => {
    // The two arguments stay separate: reward goes to the event, values to the conversion. Passing
    // the same object to both would lose total_kCoin or the reward's category, type and times.
    send('rewardsRedeem_success', undefined, reward);
    // Returning the result hands the conversion's outcome on instead of dropping it here.
    return reportConversion('SuccessRedeemKcoin', values);
  }),
  onClickRewardAtKtainmentPage: eventWith<Reward>('KTainment_rewards_click'),
  onClickCardingKCoin: openEvent('rewards_perkora_click', 'Rewards'),
  onPressSeeAllRewardOnKTainment: event('KTainment_seeRewards_click', 'KTainment'),
  onPressCardOnKTainment: openEvent('KTainment_rewards_click', 'KTainment'),
  onPressProfilePageTiering: eventWith<'tiering_level' | 'tiering_points'>('profilePage_tiering_click', 'Profile Page'),
  onLoadStatusKScreen: eventWith<'level' | 'kCoin'>('perkora_screenview', 'perkora'),
  onPressHistorykCoin: event('history_kCoin_click', 'Status K Page'),
  onPressStatusKTiering: eventWith<'tiering_level' | 'kCoin'>('statusK_tiering_click', 'Status K Page'),
  onPresskStamp: openEvent('statusK_kStamp_click', 'Status K Page'),
  onPressDailyMission: event('statusK_dailyMissions_click', 'Status K Page'),
  onPressStatusKPageSeeAllRewards: event('seeAllRewards_statusK_click', 'Status K Page'),
  onPressStatusKPageRewards: eventWith<Reward>('rewardsCard_statusK_click', 'Status K Page'),
  onLoadTieringScreen: eventWith<'tiering_level'>('tiering_screenView', 'Tiering Page'),
  onPressTieringNext: eventWith<'tiering_level'>('tiering_next_click', 'Tiering Page'),
  onPressTieringPrev: eventWith<'tiering_level'>('tiering_prev_click', 'Tiering Page'),
  onPressUpdatesPerkora: eventWith<'level'>('updates_perkora_click', 'Updates'),
  onPressUpdateYourCoin: eventWith<'kcoin'>('updates_rewards_click', 'Updates'),
  onLoadModalWelcomePerkora: eventWith<'level'>('perkora_firstOpen', 'perkora Popup'),
  onClickOkeModalWelcomePerkora: eventWith<'level'>('perkora_firstOpen_OK', 'perkora Popup'),
  onClickSeeBenefitModalWelcomePerkora: eventWith<'level'>('perkora_firstOpen_benefit', 'perkora Popup'),
  onLoadModalLevelUp: eventWith<'level'>('perkora_levelUp', 'perkora Popup'),
  onClickOkeModalLevelUp: eventWith<'level'>('perkora_levelUp_OK', 'perkora Popup'),
  onClickSeeBenefitModalLevelUp: eventWith<'level'>('perkora_levelUp_benefit', 'perkora Popup'),
  onLoadModalReset: eventWith<'level'>('perkora_reset', 'perkora Popup'),
  onClickOkeModalReset: eventWith<'level'>('perkora_reset_OK', 'perkora Popup'),
  onClickSeeBenefitModalReset: eventWith<'level'>('perkora_reset_benefit', 'perkora Popup'),
  onClickMoreInfoPerkora: eventWith<'level' | 'kCoin'>('more_info_perkora', 'perkora Popup'),
  onClickMoreInfoPerkoraDetail: eventWith<'level' | 'kCoin'>('more_info_detail_perkora', 'perkora Popup'),
};
