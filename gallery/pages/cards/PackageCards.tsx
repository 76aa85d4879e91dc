/*
 * Shows the package cards of the shop and those for joining, each page with its own picks. Both
 * pages take the same sample packages in the current language and hand them to cards of different
 * types and looks. In the shop a tap toggles the package id, and the cards read their selection
 * back from the picks. The validity filter keeps its own chip and does not narrow the cards below
 * it.
 */
import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { sheet } from '@/components/theme';
import { quotaText, validityText } from '@/features/catalogue/displayTexts';
import { getValidityFilterOptions } from '@/features/catalogue/validityFilter';
import { CardBundle } from '@/features/catalogue/views/CardBundle';
import { StickyFilter } from '@/features/catalogue/views/StickyFilter';
import { CardBundleRoduzBYO } from '@/features/join/views/CardBundleRoduzBYO';
import { CardBundleRoduzPredefined } from '@/features/join/views/CardBundleRoduzPredefined';
import { CardBundleRoduzPromo } from '@/features/join/views/CardBundleRoduzPromo';
import { StickyCardAmpliro } from '@/features/join/views/StickyCardAmpliro';
import { CardBundleRoduzSmall } from '@/spare/catalogue/CardBundleRoduzSmall';
import type { BundleItem } from '@/store/catalogueRecords';
import { useLanguage } from '@/store/hooks';
import { BYO_PACKAGE, PREDEFINED_PACKAGE, PROMO_PACKAGE, RECOMMENDATION_PACKAGE } from '@/utils/constants/orders';
import { member, samplePackages } from './samples';
import { Picks, Shelf, usePicks } from './Shelf';

/**
 * Each use holds its own chip, so the filters of the two pages don't influence each other. It
 * starts on 'all'.
 */
function Filter({ isVodazo }: { isVodazo: boolean }) {
  const [type, setType] = useState('all');
  return (
    <StickyFilter isVodazo={isVodazo} listFilter={getValidityFilterOptions()} typeChip={type} onPressFilter={setType} />
  );
}

export function PackageCards() {
  const language = useLanguage();
  // 13 is the id of the unlimited package, so its cards start out selected.
  const { picks, has, toggle } = usePicks(13);
  const { payday, binge, unlimited, own } = samplePackages(language);
  // Common frame for the shop's cards. The extra props are spread last so that a call can override
  // a default, as { vOdazo: false } does. Without data the id is undefined, which is not among the
  // starting picks, so such a card starts unselected. Opening the details of package 11 toggles
  // "detail 11", a different entry from 11, and leaves the selection alone.
  const card = (type: string, data?: BundleItem, others?: ComponentProps<typeof CardBundle>) => (
    <CardBundle
      vOdazo
      type={type}
      data={data}
      activeLanguage={language}
      loyalty={member}
      loyaltyTieringStatus
      isSelected={has(data?.id)}
      onPress={({ id }) => toggle(id)}
      onPressDetail={({ id }) => toggle(`detail ${id}`)}
      {...others}
    />
  );

  // Cards for one package share its id, so a tap on any payday card that reports it selects or
  // clears all of them together. The calls without a package give the cards no data at all.
  return (
    <>
      <Picks picks={picks} />
      <Shelf title="Promos in a row" layout="scrolling">
        {card(PROMO_PACKAGE, payday)}
        {card(PROMO_PACKAGE, binge)}
        {card(PROMO_PACKAGE, unlimited, { vOdazo: false })}
        {card(PROMO_PACKAGE, undefined, { isLast: true })}
      </Shelf>
      <Shelf title="A campaign, a recommendation">
        {card(PROMO_PACKAGE, binge, { isLarge: true, vOdazo: false })}
        {card(RECOMMENDATION_PACKAGE, payday, { isLarge: true })}
      </Shelf>
      <Shelf title="The shop's list">
        <Filter isVodazo />
        <View>
          {card(PREDEFINED_PACKAGE, payday, { isV2: true })}
          {card(PREDEFINED_PACKAGE, payday)}
          {card(PREDEFINED_PACKAGE, unlimited)}
          {card(PREDEFINED_PACKAGE, unlimited, { vOdazo: false })}
          {card(PREDEFINED_PACKAGE)}
        </View>
      </Shelf>
      <Shelf title="Build your own, and a chosen package">
        {card(BYO_PACKAGE, own)}
        {card(BYO_PACKAGE, own, { vOdazo: false })}
        {card(PREDEFINED_PACKAGE, payday, { small: true })}
      </Shelf>
    </>
  );
}

export function JoinCards() {
  const language = useLanguage();
  const { picks, toggle } = usePicks();
  // The ids are the same as on the shop's page, but the picks belong to this page, so a choice
  // made there does not carry over.
  const { payday, unlimited, own } = samplePackages(language);
  // Leaves out any selection prop: the join cards report taps to the picks line but are not told
  // whether they are chosen.
  const shared = { activeLanguage: language, onPress: ({ id }: BundleItem) => toggle(id) };

  // The quota and validity texts of the small card are worked out here from the payday package,
  // because that card takes them as ready strings next to the data.
  return (
    <>
      <Picks picks={picks} />
      <Shelf title="Promos" layout="scrolling">
        <CardBundleRoduzPromo {...shared} data={payday} />
        <CardBundleRoduzPromo isLast />
      </Shelf>
      <Shelf title="Packages">
        <Filter isVodazo={false} />
        <CardBundleRoduzPredefined {...shared} data={payday} />
        <CardBundleRoduzPredefined {...shared} data={unlimited} />
      </Shelf>
      <Shelf title="Build your own" layout="bare">
        <CardBundleRoduzBYO data={own} onPress={() => toggle(own.id)} />
      </Shelf>
      <Shelf title="The chosen package, a promo that loads">
        <CardBundleRoduzSmall
          data={payday}
          quota={quotaText(payday)}
          displayValidity={validityText(payday, language)}
        />
        <CardBundleRoduzPromo />
      </Shelf>
      <View style={styles.underBar}>
        <StickyCardAmpliro
          desc={language === 'id' ? 'Bonus dari temanmu' : 'A bonus from your friend'}
          totalPackages="+5 GB"
        />
      </View>
    </>
  );
}

/**
 * Gives the sticky card a box of fixed height at the end of the page.
 */
const styles = sheet({
  underBar: { height: 72 },
});
