import { View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  Image,
  Lost,
  METRICS,
  moderateScale,
  Panel,
  Pressable,
  sheet,
  Skeleton,
  Text,
} from '@/components';
import type { TextKey } from '@/languages/types';
import type { PickupPoint } from '@/store/slices/pickup';
import { CardPickup } from './CardPickup';
import { InputSearchAddress } from './InputSearchAddress';

export interface OutletListProps {
  locationList: PickupPoint[];
  searchText: string;
  isLoading: boolean;
  /** A list did not come, so there may be more outlets than those on show. */
  isLost: boolean;
  isFiltered?: boolean;
  onChangeText: (text: string) => void;
  onFocusSearch: () => void;
  findBoothLocation: () => void;
  onPressFilter: () => void;
  selectItem: (outlet: PickupPoint) => void;
}

export function OutletSearchRow(props: OutletListProps & { placeholder: string; isUnderline?: boolean }) {
  const { isFiltered, findBoothLocation } = props;
  return (
    <View style={styles.row}>
      <InputSearchAddress
        value={props.searchText}
        placeholder={props.placeholder}
        isUnderline={props.isUnderline}
        onChangeText={text => props.onChangeText(text)}
        onFocus={() => props.onFocusSearch()}
        onSubmitEditing={() => findBoothLocation()}
        inputProps={{ testID: 'SearchPickup', returnKeyType: 'search', autoCorrect: false }}
        containerStyle={styles.field}
      />
      <Pressable name="SearchPickupBtn" spoken="button.search" onPress={() => findBoothLocation()} style={styles.round}>
        <Icon name="kv-search" size={FONTS.size.XL} />
      </Pressable>
      <Pressable
        name="FilterPickupBtn"
        spoken="spoken.filter"
        onPress={() => props.onPressFilter()}
        style={[styles.round, isFiltered && styles.active]}
      >
        <Icon name="kv-sort-filter" size={FONTS.size.XL} color={isFiltered ? Color.white : Color.black} />
      </Pressable>
    </View>
  );
}

/** Stores of different chains may share a code. */
export const outletKey = ({ type, id }: PickupPoint, index: number) => `${type}-${id ?? index}`;

export function OutletRow({
  outlet,
  searchText,
  selectItem,
}: { outlet: PickupPoint } & Pick<OutletListProps, 'searchText' | 'selectItem'>) {
  return <CardPickup locationData={outlet} keyword={searchText.split(' ')} onPress={() => selectItem(outlet)} />;
}

export function OutletPlaceholders() {
  return (
    <View testID="OutletPlaceholders" style={styles.cards}>
      {[0, 1, 2].map(card => (
        <Panel key={card} style={styles.placeholder}>
          <View style={styles.head}>
            <Skeleton width={moderateScale(150)} height={moderateScale(18)} />
            <Skeleton circle width={moderateScale(40)} />
          </View>
          {(['90%', '70%', '40%'] as const).map(width => (
            <Skeleton key={width} width={width} height={moderateScale(12)} />
          ))}
        </Panel>
      ))}
    </View>
  );
}

/** Below the outlets that did come. */
export function ListsEnd(props: OutletListProps) {
  if (props.isLoading) return <OutletPlaceholders />;
  return props.isLost && <Lost onRetry={props.findBoothLocation} />;
}

export function NoOutlets({ text }: { text: TextKey }) {
  return (
    <View testID="NoOutlets" style={styles.empty}>
      <Image source="img-popup-notfound" resizeMode="contain" style={styles.picture} />
      <Text center color={Color.grey75} text={text} style={styles.words} />
    </View>
  );
}

export const OUTLET_GAP = moderateScale(12);

const BUTTON = moderateScale(44);

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs },
  field: { flex: 1, minWidth: 0, paddingLeft: moderateScale(10), paddingRight: METRICS.gutter.xxs },
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  active: { backgroundColor: Color.skyBlue100 },
  cards: { gap: OUTLET_GAP },
  placeholder: { gap: moderateScale(14), padding: METRICS.gutter.s, borderRadius: moderateScale(16) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  empty: { alignItems: 'center', gap: METRICS.gutter.s, padding: METRICS.gutter.s },
  picture: { width: moderateScale(160), height: moderateScale(130) },
  words: { lineHeight: moderateScale(21) },
});
