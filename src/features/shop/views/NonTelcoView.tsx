import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Button,
  Color,
  Image,
  List,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  ScrollView,
  sheet,
  Skeleton,
  Text,
  width,
  Loaded,
  type LoadState,
} from '@/components';
import { CardNonTelco } from '@/features/catalogue/goods/CardNonTelco';
import { useFooterRoom } from '@/features/orders/views/footerParts';
import type { Language } from '@/languages/types';
import type { ProductId } from '@/store/catalogueRecords';
import type { NonTelcoCategory, NonTelcoItem } from '@/store/nonTelcoRecords';
import type { LoyaltyProfile } from '@/store/slices/loyalty';

interface ChipsProps {
  categories: NonTelcoCategory[];
  categoryId: ProductId;
  isLoading: boolean;
  language: Language;
  onPressCategory: (id: ProductId) => unknown;
}

interface Props extends ChipsProps {
  items: NonTelcoItem[];
  load: LoadState;
  idsInCart: string[];
  hasPriceBar: boolean;
  loyalty: LoyaltyProfile | null;
  loyaltyTieringStatus: boolean;
  onPressBack: () => void;
  onPressShare: () => void;
  onPressReset: () => unknown;
  onPressCardNonTelco: (item: NonTelcoItem) => unknown;
  onPressAddToCartNonTelco: (item: NonTelcoItem) => unknown;
  children?: ReactNode;
}

function Chips({ categories, categoryId, isLoading, language, onPressCategory }: ChipsProps) {
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {isLoading &&
          categories.length === 0 &&
          [0, 1, 2].map(place => <Skeleton key={place} width={moderateScale(84)} height={CHIP} radius={CHIP / 2} />)}
        {categories.map(({ id, category }) => (
          <Pressable
            key={id}
            testID={`NonTelcoCategory${id}`}
            role="checkbox"
            aria-checked={id === categoryId}
            onPress={() => onPressCategory(id)}
            style={[styles.chip, id === categoryId && styles.chosen]}
          >
            <Text translate={false} caption lg bold color={id === categoryId ? Color.white : Color.grey75}>
              {category[language]}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const Placeholders = () => (
  <View testID="NonTelcoLoading" style={styles.grid}>
    {[0, 1].map(row => (
      <View key={row} style={styles.row}>
        {[0, 1].map(column => (
          <Skeleton key={column} width={width / 2 - moderateScale(32)} height={moderateScale(261)} radius={s} />
        ))}
      </View>
    ))}
  </View>
);

const NoGoods = ({ onPressReset }: Pick<Props, 'onPressReset'>) => (
  <ScrollView testID="NonTelcoEmpty" contentContainerStyle={styles.empty}>
    <Image source="img-empty-product" resizeMode="contain" style={styles.emptyPicture} />
    <Text md bold center text="nontelco.emptyStateTitle" />
    <Text center color={Color.grey75} text="nontelco.emptyStateDesc" />
    <Button
      small
      bold
      name="NonTelcoReset"
      title="nontelco.reset"
      onPress={() => onPressReset()}
      style={styles.reset}
    />
  </ScrollView>
);

export function NonTelcoView(props: Props) {
  const { items, idsInCart, isLoading, language, loyalty, loyaltyTieringStatus } = props;
  const { onPressCardNonTelco, onPressAddToCartNonTelco } = props;
  const paddingBottom = useFooterRoom();

  return (
    <View style={styles.screen}>
      <NavBar
        vodazo
        customTitle={
          <View style={styles.title}>
            <Image contentIcon source="kv-package" style={styles.titleIcon} />
            <Text md bold numberOfLines={1} text="nontelco.navbar" />
          </View>
        }
        onPressLeft={props.onPressBack}
        buttonRightIcon="kv-share-bold"
        onPressRight={props.onPressShare}
      />
      <Chips {...props} />
      {items.length > 0 ? (
        <List
          key={props.categoryId}
          numColumns={2}
          data={items}
          keyExtractor={({ id }) => String(id)}
          columnWrapperStyle={styles.row}
          contentContainerStyle={[styles.grid, props.hasPriceBar && { paddingBottom }]}
          renderItem={({ item }) => (
            <CardNonTelco
              data={item}
              language={language}
              loyalty={loyalty}
              loyaltyTieringStatus={loyaltyTieringStatus}
              isSelected={idsInCart.includes(String(item.id))}
              isSinglePurchase={idsInCart.length > 0}
              onPressCardNonTelco={onPressCardNonTelco}
              onPressAddToCart={onPressAddToCartNonTelco}
            />
          )}
        />
      ) : isLoading ? (
        <Placeholders />
      ) : (
        <View style={[styles.fill, props.hasPriceBar && { paddingBottom }]}>
          {props.load.isLost ? <Loaded form="page" load={props.load} /> : <NoGoods onPressReset={props.onPressReset} />}
        </View>
      )}
      {props.children}
    </View>
  );
}

const { xxxs, xs, s, m } = METRICS.gutter;
const CHIP = moderateScale(32);

const styles = sheet({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Color.white },
  fill: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: xs },
  titleIcon: { width: moderateScale(24), height: moderateScale(24) },
  chips: { gap: xs, paddingHorizontal: m, paddingVertical: xs },
  chip: {
    justifyContent: 'center',
    height: CHIP,
    paddingHorizontal: s,
    borderWidth: 1,
    borderColor: Color.grey50,
    borderRadius: CHIP / 2,
  },
  chosen: { borderColor: Color.skyBlue100, backgroundColor: Color.skyBlue100 },
  grid: { gap: s, paddingHorizontal: m, paddingTop: xs + xxxs, paddingBottom: m },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  empty: { flexGrow: 1, justifyContent: 'center', gap: xs, padding: m },
  emptyPicture: { alignSelf: 'center', width: moderateScale(200), height: moderateScale(160) },
  reset: { alignSelf: 'center', width: moderateScale(180), marginTop: xs },
});
