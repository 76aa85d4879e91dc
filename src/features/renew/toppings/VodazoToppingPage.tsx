import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import {
  ButtonSeeAll,
  Color,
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
import { CardToppingRecommendations } from '@/features/catalogue/views/CardToppingRecommendations';
import type { ToppingGroupSelection } from '@/features/catalogue/views/parts/toppingSelection';
import type { Language } from '@/languages/types';
import type { ToppingCategory, ToppingRecommendation } from '@/store/catalogueRecords';
import { BasketRoom } from '../basket/BasketBar';
import { HungPicture } from '../views/HungPicture';
import { SHOP_TABS_HEIGHT } from '../views/NavbarVodazo';
import { CategoryGrid, FreePlace, GRID_COLUMNS, times } from './CategoryGrid';

type Props = {
  isLoading: boolean;
  /** Null until they are known. */
  favourites: ToppingCategory[] | null;
  recommendations: ToppingRecommendation[];
  language: Language;
  /** What stands between the title and the favourites. */
  children: ReactNode;
  onScroll: ScrollViewProps['onScroll'];
  onPressGroup: (group: ToppingGroupSelection) => unknown;
  navigateToListTopping: (autoEdit: boolean) => unknown;
};

export const VodazoToppingPage = memo(function VodazoToppingPage(props: Props) {
  const { isLoading, favourites, recommendations, language, onPressGroup, navigateToListTopping } = props;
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
      {isLoading || !favourites ? (
        <CategoryGrid testID="FavouritesLoading">
          {times(MAX_FAVOURITES).map(place => (
            <CardToppingGroup key={place} />
          ))}
        </CategoryGrid>
      ) : (
        <CategoryGrid testID="FavouriteToppings">
          {favourites.map(({ name, title, image }) => (
            <CardToppingGroup key={name} name={name} title={title} imageUri={image} onPress={onPressGroup} />
          ))}
          {times((MAX_FAVOURITES - favourites.length) % GRID_COLUMNS).map(place => (
            <FreePlace key={place} onPress={() => navigateToListTopping(true)} />
          ))}
        </CategoryGrid>
      )}

      {(isLoading || recommendations.length > 0) && (
        <>
          <View style={styles.section}>
            <Text md bold text="title.toppingRecommendation" />
          </View>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
            {isLoading ? (
              <Skeleton width={CHIP} height={CHIP} />
            ) : (
              recommendations.map((item, position) => (
                <CardToppingRecommendations
                  key={position}
                  data={item}
                  activeLanguage={language}
                  onSelect={onPressGroup}
                />
              ))
            )}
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
