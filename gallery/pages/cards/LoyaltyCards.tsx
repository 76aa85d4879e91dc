/*
 * Shows the loyalty cards in their different states, and on its own the popup for a level. Rewards
 * come from the guest's sample answer and members from a level and experience, both passed through
 * feature functions, so the cards get transformed records. Handlers toggle a name in the shared
 * picks, and the line at the top prints the result. The popup reads the same picks to decide
 * whether it is open.
 */
import { View } from 'react-native';
import { Color, moderateScale, sheet } from '@/components/theme';
import { memberOf } from '@/features/account/levels';
import { transformListReward, transformSelectedBrandList } from '@/features/catalogue/rewards';
import { GuestRewardListResponse } from '@/features/loyalty/guestAnswers';
import { ButtonRedeem } from '@/features/loyalty/views/ButtonRedeem';
import { CardBrand } from '@/features/loyalty/views/CardBrand';
import { CardItemReward } from '@/features/loyalty/views/CardItemReward';
import { CardLoyaltyReward } from '@/features/loyalty/views/CardLoyaltyReward';
import { CardPointLoyalty } from '@/features/loyalty/views/CardPointLoyalty';
import { CardPromoReward } from '@/features/loyalty/views/CardPromoReward';
import { HeaderListReward } from '@/features/loyalty/views/HeaderListReward';
import { HeaderLoyaltyStatus } from '@/features/loyalty/views/HeaderLoyaltyStatus';
import { HeaderSectionLoyalty } from '@/features/loyalty/views/HeaderSectionLoyalty';
import { ModalLevelUp } from '@/features/loyalty/views/ModalLevelUp';
import { useLanguage } from '@/store/hooks';
import { getLoyaltyPeriod } from '@/utils/dates';
import { media } from './samples';
import { Picks, Shelf, usePicks } from './Shelf';

/**
 * The top level is fixed at 5, so a call such as memberAt(5, 1500) gives a member with no level
 * left to reach.
 */
const memberAt = (level: number, exp_lv: number) => memberOf({ level, exp_lv, max_level: 5 });

export function LoyaltyCards() {
  const language = useLanguage();
  const { picks, toggle } = usePicks();
  // Takes the first three rewards by position. The guest's answer must hold at least three, since
  // the voucher below reads the picture and title of the second without a check.
  const [data, coffee, cinema] = transformListReward(GuestRewardListResponse.data[0]).listReward;
  const [brand] = transformSelectedBrandList([{ name: 'Kopi Senja', slug: 'kopi-senja' }]);
  // Level 2 feeds the point card, and its title also serves as the next level's name for the level
  // 1 member in the last shelf.
  const { imageLevel, title } = memberAt(2, 250);
  // Shared by three voucher cards, which add their own state after the spread. The image: null of
  // the last one replaces this picture because it comes later.
  const voucher = {
    image: { uri: coffee.image },
    topText: coffee.type,
    title: coffee.title[language],
    bottomText: 'myReward.card.until',
    bottomTextProps: { translate: true, params: { expiredDate: '30 April 2027' } },
  };

  // Overrides such as fakeKcoin and isAvailable follow the spread of a reward, so they win over
  // the values in the guest's answer. The redeem states can use their index as key because that
  // list is constant and never reordered.
  return (
    <>
      <Picks picks={picks} />
      <View style={styles.blue}>
        <HeaderListReward kcoin={480} time="30 Jun 2027" onPressKcoinHistory={() => toggle('history')} />
      </View>
      <Shelf title="The level: known, loading">
        <CardPointLoyalty image={imageLevel} title={title[language]} onPress={() => toggle('level')} />
        <CardPointLoyalty isLoading />
      </Shelf>
      <Shelf title="Headings: plain, with a place, without one" layout="bare">
        <HeaderSectionLoyalty title="loyalty.title.selectedBrand" onPress={() => toggle('all')} />
        <HeaderSectionLoyalty isLBO isDetected title="perkora.text.onlyIn" currentLocation="Jakarta Pusat, DKI" />
        <HeaderSectionLoyalty isLBO />
      </Shelf>
      <Shelf title="Rewards: cheaper, sold out" layout="scrolling">
        <CardLoyaltyReward data={{ ...data, fakeKcoin: 80 }} language={language} style={styles.spaced} />
        <CardLoyaltyReward data={{ ...cinema, isAvailable: false }} language={language} />
      </Shelf>
      <Shelf title="A promotion, a voucher, a used one, one without a picture">
        <CardPromoReward
          data={{ ...cinema, fakeKcoin: 500 }}
          language={language}
          onPress={({ slug }) => toggle(slug)}
        />
        <CardItemReward {...voucher} onPress={() => toggle('voucher')} />
        <CardItemReward {...voucher} isUsed arrow={false} />
        <CardItemReward {...voucher} image={null} isPendingRedeem />
      </Shelf>
      <Shelf title="Brands" layout="grid">
        <CardBrand data={brand} urlImage={media('coins-reward')} />
        <CardBrand isBrandList data={brand} urlImage={media('coins-reward')} />
      </Shelf>
      <Shelf title="Redeeming: too dear, for money, loading" layout="bare">
        {[
          { kCoin: '520', isDisabled: true, note: 'loyalty.button.isNotEnough' as const },
          { kCoin: '10.000', isPrice: true },
          { showSkelton: true },
        ].map((state, at) => (
          <View key={at} style={styles.barRoom}>
            <ButtonRedeem {...state} onPress={() => toggle('redeem')} />
          </View>
        ))}
      </Shelf>
      <Shelf title="Levels: new, in a new half year, at the top" layout="bare">
        <HeaderLoyaltyStatus loyalty={memberAt(1, 0)} titleNextLv={title[language]} language={language} />
        <HeaderLoyaltyStatus loyalty={memberAt(3, 100)} language={language} />
        <HeaderLoyaltyStatus loyalty={memberAt(5, 1500)} language={language} />
      </Shelf>
    </>
  );
}

export function LevelPopup() {
  const language = useLanguage();
  // The picks start empty, which is what opens the popup on the first render. Either button adds a
  // pick and so closes it.
  const { picks, toggle } = usePicks();
  // Experience 0 places the member at the very start of level 3. The name, the picture and the
  // background all come from this one record, so they stay in step when the level is changed here.
  const { title, imagePerkora, bgImageLevelUp } = memberAt(3, 0);
  const { period, year } = getLoyaltyPeriod(language, true);
  // Both buttons hand toggle straight to the popup, so the pick is whatever argument the popup
  // passes. Even undefined counts as an entry and takes the length from 0 to 1, which is enough to
  // hide it.
  return (
    <>
      <Picks picks={picks} />
      <ModalLevelUp
        modalVisible={picks.length === 0}
        typeModal="reset"
        content={{ title: 'perkora.popup.resetTitle', desc: 'perkora.popup.resetDesc' }}
        date={period}
        year={year}
        levelName={title[language]}
        imagePerkora={imagePerkora}
        bgImageLevelUp={bgImageLevelUp}
        onPressOkey={toggle}
        onPressSeeBenefit={toggle}
      />
    </>
  );
}

const styles = sheet({
  blue: { backgroundColor: Color.skyBlue125 },
  spaced: { marginRight: 12 },
  barRoom: { height: moderateScale(124) },
});
