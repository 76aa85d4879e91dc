import { View } from 'react-native';
import {
  Button,
  Color,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Text,
  type LoadState,
} from '@/components';
import { inOrder, MAX_FAVOURITES } from '@/features/catalogue/lists';
import { CardToppingGroup } from '@/features/catalogue/views/CardToppingGroup';
import type { ToppingGroupSelection } from '@/features/catalogue/views/parts/toppingSelection';
import { useFooterRoom } from '@/features/orders/views/footerParts';
import type { ToppingCategory } from '@/store/catalogueRecords';
import { CategoryGrid, FreePlace, times } from '../toppings/CategoryGrid';

type GroupHandler = (group: ToppingGroupSelection) => unknown;

type Props = {
  load: LoadState;
  isEdit?: boolean;
  myTopping?: ToppingCategory[];
  moreTopping?: ToppingCategory[];
  navigationBack?: () => void;
  handlerEditListTopping?: () => unknown;
  handlerRemoveTopping?: GroupHandler;
  handlerAddTopping?: GroupHandler;
  selectToppingGroupHandler?: GroupHandler;
};

export function ListTopping(props: Props) {
  const { load, isEdit = false, myTopping = [], moreTopping = [], selectToppingGroupHandler: open } = props;
  const favourites = myTopping.slice(0, MAX_FAVOURITES);
  const paddingBottom = useFooterRoom();
  const isFull = favourites.length === MAX_FAVOURITES;
  const content = (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.content, { paddingBottom }]}>
      <Text h3 role="heading" style={styles.inset} text="listTopping.text.title" />
      <View style={[styles.inset, styles.row]}>
        <Text md bold text="listTopping.text.favoriteTopping" />
        {isEdit && (
          <Text translate={false} testID="FavouriteCount" color={Color.grey75}>
            {`${favourites.length}/${MAX_FAVOURITES}`}
          </Text>
        )}
        <Button
          small
          name="EditFavourites"
          title={isEdit ? 'listTopping.button.save' : 'listTopping.button.edit'}
          transparent={!isEdit}
          disabled={isEdit && !isFull}
          onPress={() => props.handlerEditListTopping?.()}
          style={styles.button}
        />
      </View>
      <CategoryGrid testID="MyToppings">
        {favourites.map(({ name, title, image, isPinned }) => (
          <CardToppingGroup
            key={name}
            name={name}
            title={title}
            imageUri={image}
            isEdit={isEdit}
            type={isPinned ? 'default' : 'remove'}
            disabled={isEdit && isPinned}
            onPress={isEdit ? props.handlerRemoveTopping : open}
          />
        ))}
        {times(MAX_FAVOURITES - favourites.length).map(place =>
          load.isLoading ? <CardToppingGroup key={place} /> : <FreePlace key={place} />,
        )}
      </CategoryGrid>
      <Text md bold style={[styles.inset, styles.others]} text="listTopping.text.otherTopping" />
      <View style={isEdit && isFull && styles.waiting}>
        <CategoryGrid testID="MoreToppings">
          {inOrder(moreTopping).map(({ name, title, image }) => (
            <CardToppingGroup
              key={name}
              name={name}
              title={title}
              imageUri={image}
              isEdit={isEdit}
              type="add"
              disabled={isEdit && isFull}
              onPress={isEdit ? props.handlerAddTopping : open}
            />
          ))}
        </CategoryGrid>
      </View>
    </ScrollView>
  );

  return (
    <View style={styles.page}>
      <NavBar title="navbar.topping" onPressLeft={props.navigationBack} />
      <Loaded form="page" load={load} placeholder={content} empty="catalogue.nothingOnSale">
        {content}
      </Loaded>
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  content: { gap: moderateScale(12), paddingTop: xs },
  inset: { marginHorizontal: m },
  row: { flexDirection: 'row', alignItems: 'center', gap: xs },
  button: { minWidth: moderateScale(88), height: moderateScale(36), marginLeft: 'auto', paddingHorizontal: s },
  others: { marginTop: xs },
  waiting: { opacity: 0.5 },
});
