/*
 * Composes the detail page of a non-telco item: pictures, summary card, variants, validity,
 * description and suggested packages. The item and its summary come in as props, while the chosen
 * variant, the cart and the suggestions are read from the store. Choosing a variant or pressing a
 * suggestion dispatches an action, and the changed store state then redraws the selection.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  ButtonSeeAll,
  Color,
  FONTS,
  ImageSlider,
  METRICS,
  PopupImagePreview,
  ScrollView,
  sheet,
  Text,
  ViewSection,
  width,
} from '@/components';
import { useSwitch } from '@/features/settings/switches';
import type { ProductId } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { NonTelcoAttributeGroup, NonTelcoGalleryImage, NonTelcoItem } from '@/store/nonTelcoRecords';
import { PREDEFINED_PACKAGE } from '@/utils/constants/orders';
import { AttributeList } from '../goods/AttributeList';
import { CardNonTelco } from '../goods/CardNonTelco';
import { NonTelcoDetail } from '../goods/NonTelcoDetail';
import { splitBundleItems } from '../lists';
import { CardBundle } from '../views/CardBundle';
import { ProductDetail } from '../views/ProductDetail';
import { validityLabel, type ProductDetailSummary } from './productValues';
import { chooseAttribute, toggleSuggestion } from './steps';

type Props = {
  data: Partial<NonTelcoItem>;
  summary: ProductDetailSummary;
  isShowShare: boolean;
  onPressShare: () => unknown;
  onPressSeeAllVariant: () => unknown;
};

/**
 * Upper limit only; with fewer predefined bundles, all of them are shown.
 */
const MOST_SUGGESTIONS = 5;

function Pictures({ pictures }: { pictures: NonTelcoGalleryImage[] }) {
  // Holds both whether the preview is open and where it starts. The first picture has index 0, so
  // openness must be tested against undefined and not by truthiness.
  const [previewed, setPreviewed] = useState<number>();
  return (
    <>
      <ImageSlider
        isSwipeOnly
        testID="ProductPictures"
        data={pictures}
        width={width}
        showPaginationOnTop={false}
        caroselImageStyle={styles.picture}
        onPress={(_, index) => setPreviewed(index)}
      />
      <PopupImagePreview
        data={pictures}
        visible={previewed !== undefined}
        defaultIndex={previewed}
        onPress={() => setPreviewed(undefined)}
      />
    </>
  );
}

/**
 * `groups` must hold at least one group, because the first is read without a check;
 * NonTelcoContent renders Variants only in that case.
 */
type VariantsProps = { itemId: ProductId; groups: NonTelcoAttributeGroup[]; onPressSeeAll: () => unknown };

function Variants({ itemId, groups, onPressSeeAll }: VariantsProps) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  // Only the first group can be chosen from here. The others appear just in the counts, and the
  // button leads to the full choice.
  const [first] = groups;
  // The store keeps choices by item and then by attribute type, and either level may not exist
  // yet. The result is then undefined and nothing is marked as chosen.
  const chosenId = useAppSelector(state => state.nontelco.selectedVariant[itemId]?.[first.type]?.id);

  // Counts read like "3 Colour, 2 Size", with a no-break space holding each number to its name; a
  // group without a name in the current language shows its type. In the list, a pick without an id
  // is dispatched as null, which stands for no choice.
  return (
    <View style={styles.variants}>
      <View style={styles.label}>
        <Text bold text="nontelco.variant" style={styles.whole} />
        <Text translate={false} caption lg color={Color.grey75} style={styles.counts}>
          {groups.map(({ items, name, type }) => `${items.length}\u00a0${name[lang] || type}`).join(', ')}
        </Text>
        <ButtonSeeAll onPress={() => onPressSeeAll()} textStyle={styles.seeAll} />
      </View>
      <AttributeList
        smallButton
        data={first.items}
        selectedVariant={chosenId}
        setSelectedVariant={picked =>
          dispatch(chooseAttribute(itemId, first.type, picked.id === undefined ? null : picked))
        }
      />
    </View>
  );
}

function Suggestions() {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const packages = useAppSelector(state => state.products.bundleData);
  const inCart = useAppSelector(state => state.order.cart.bundle);
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const isTieringOn = useSwitch('LOYALTY_TIERING');
  // Takes the predefined bundles in the order in which splitBundleItems returns them. Five of
  // eight would be shown, at places 0 to 4, and the card at place 4 is told that it is the last.
  const suggestions = splitBundleItems(packages).predefinedBundle.slice(0, MOST_SUGGESTIONS);
  // Must stay below the hooks: React requires the same hooks on each render, and the list may fill
  // up later. Returning here also leaves out the section title.
  if (suggestions.length === 0) return null;

  return (
    <>
      <ViewSection translateTitle title="nontelco.suggestionPackage" />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.suggestions}>
        {suggestions.map((suggestion, place) => (
          <CardBundle
            key={`item_suggestion_nontelco_${place}`}
            isV2
            isHorizontal
            isHideSeeDetail
            type={PREDEFINED_PACKAGE}
            data={suggestion}
            activeLanguage={lang}
            loyalty={loyalty}
            loyaltyTieringStatus={isTieringOn}
            isSelected={inCart?.[suggestion.id] === true}
            isLast={place === suggestions.length - 1}
            onPress={() => dispatch(toggleSuggestion(suggestion.id))}
          />
        ))}
      </ScrollView>
    </>
  );
}

export function NonTelcoContent({ data, summary, isShowShare, onPressShare, onPressSeeAllVariant }: Props) {
  const lang = useLanguage();
  // The item is partial, so merchandise data may be missing altogether. The defaults then give no
  // pictures and no groups, and the rest of the page still renders.
  const { imagesGallery = [], attributes = {}, isNoVariant } = data.merchandiseData ?? {};
  // The keys are dropped, since each group carries its own `type`. The order of the object's
  // entries decides which group comes first and is therefore offered for choosing.
  const groups = Object.values(attributes);

  // Variants need both a group and an unset `isNoVariant`, so an item can carry attributes and
  // still show no choice.
  return (
    <NonTelcoDetail>
      <View style={styles.picture}>
        <Pictures pictures={imagesGallery} />
      </View>
      <CardNonTelco isDetail data={data} language={lang} isShowShare={isShowShare} onPressShare={onPressShare} />
      {groups.length > 0 && !isNoVariant && (
        <Variants itemId={data.id ?? ''} groups={groups} onPressSeeAll={onPressSeeAllVariant} />
      )}
      <NonTelcoDetail.Values
        details={[
          { label: validityLabel[lang], value: summary.validity, icon: { key: 'kv-validity' }, isIconLocal: true },
        ]}
      />
      <ProductDetail.Description minLines={5} bottomSpace={0}>
        {summary.description}
      </ProductDetail.Description>
      <Suggestions />
    </NonTelcoDetail>
  );
}

const { gutter } = METRICS;

/**
 * The picture area is a square as wide as the screen. It is set on the wrapper too, so the space
 * stays reserved when there are no pictures.
 */
const styles = sheet({
  picture: { width, height: width },
  variants: {
    gap: 0.75 * gutter.s,
    paddingHorizontal: gutter.m,
    paddingVertical: gutter.s,
    borderTopWidth: 1,
    borderTopColor: Color.grey25,
    backgroundColor: Color.white,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: gutter.xs },
  whole: { flexShrink: 0 },
  counts: { flex: 1 },
  seeAll: { marginRight: gutter.xxxs, fontSize: FONTS.size.XS },
  suggestions: { paddingLeft: gutter.m, paddingTop: gutter.xxxs, paddingBottom: gutter.s },
});
