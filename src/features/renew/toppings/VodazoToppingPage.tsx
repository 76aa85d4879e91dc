import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import {
  ButtonSeeAll,
  Color,
  Loaded,
  METRICS,
  ScrollView,
  sheet,
  Skeleton,
  Text,
  useNavBarSize,
  width,
  type ScrollViewProps,
} from '@/components';
import { MAX_FAVOURITES } from '@/features/catalogue/lists';
import { CardToppingGroup } from '@/features/catalogue/views/CardToppingGroup';
import type { ToppingGroupSelection } from '@/features/catalogue/views/parts/toppingSelection';
import type { Language } from '@/languages/types';
import type { ToppingCategory, ToppingRecommendation } from '@/store/catalogueRecords';
import { BasketRoom } from '../basket/BasketBar';
import { CardToppingRecommendations } from '../views/CardToppingRecommendations';
import { HungPicture } from '../views/HungPicture';
import { SHOP_TABS_HEIGHT } from '../views/NavbarVodazo';
import { CategoryGrid, FreePlace, GRID_COLUMNS, times } from './CategoryGrid';
import type { ToppingCatalogue } from './loading';

type Props = {
  catalogue: ToppingCatalogue;
  /** Null until they have been chosen from what was loaded. */
  favourites: ToppingCategory[] | null;
  recommendations: ToppingRecommendation[];
  language: Language;
  /** What stands between the title and the favourites. */
  children: ReactNode;
  onScroll: ScrollViewProps['onScroll'];
  onPressGroup: (group: ToppingGroupSelection) => unknown;
  navigateToListTopping: (autoEdit: boolean) => unknown;
};

const waitingFavourites = (
  <CategoryGrid testID="FavouritesLoading">
    {times(MAX_FAVOURITES).map(place => (
      <CardToppingGroup key={place} />
    ))}
  </CategoryGrid>
);

export const VodazoToppingPage = memo(function VodazoToppingPage(props: Props) {
  const { catalogue, favourites, recommendations, language, onPressGroup, navigateToListTopping } = props;
  const barHeight = useNavBarSize().height + SHOP_TABS_HEIGHT;
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} scrollEventThrottle={16} onScroll={props.onScroll}>
      <View style={[styles.header, { height: barHeight + BELOW_BAR }]}>
        <HungPicture source="toppingBg" height={0.56} drop={0.135} />
        <Text h3 role="heading" color={Color.white} text="text.wantTopUpAddOn" style={styles.title} />
      </View>
      {props.children}

      <View style={styles.section}>
        <Text md bold text="navbar.selectToping" />
        <ButtonSeeAll onPress={() => navigateToListTopping(false)} />
      </View>
      <Loaded load={catalogue.toppings} placeholder={waitingFavourites} empty="catalogue.nothingOnSale">
        {favourites ? (
          <CategoryGrid testID="FavouriteToppings">
            {favourites.map(({ name, title, image }) => (
              <CardToppingGroup key={name} name={name} title={title} imageUri={image} onPress={onPressGroup} />
            ))}
            {times((MAX_FAVOURITES - favourites.length) % GRID_COLUMNS).map(place => (
              <FreePlace key={place} onPress={() => navigateToListTopping(true)} />
            ))}
          </CategoryGrid>
        ) : (
          waitingFavourites
        )}
      </Loaded>

      {!catalogue.toppings.isLost && !catalogue.recommendations.isEmpty && (
        <>
          <View style={styles.section}>
            <Text md bold text="title.toppingRecommendation" />
          </View>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
            <Loaded load={catalogue.recommendations} placeholder={<Skeleton width={CHIP} height={CHIP} />}>
              {recommendations.map((item, position) => (
                <CardToppingRecommendations
                  key={position}
                  data={item}
                  activeLanguage={language}
                  onSelect={onPressGroup}
                />
              ))}
            </Loaded>
          </ScrollView>
        </>
      )}
      <BasketRoom />
    </ScrollView>
  );
});

const { xxxs, xs, s } = METRICS.gutter;
const BELOW_BAR = 0.27 * width;
const CHIP = 0.41 * width;

const styles = sheet({
  header: { justifyContent: 'flex-end', overflow: 'hidden', paddingBottom: s, backgroundColor: Color.skyBlue100 },
  title: { maxWidth: 0.55 * width, marginLeft: s },
  section: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', margin: s, marginBottom: xs },
  chips: { gap: 1.5 * xs, paddingTop: xxxs, paddingBottom: s, paddingHorizontal: s },
});
