/*
 * Draws one line of an order summary, either a section header with icon and edit button or a row
 * with text, price and remove button. `SummaryItem` sets the shared frame and picks `Header` or
 * `Row` by the literal `header` prop, which also narrows the union of props. `isVodazo` reaches
 * both: it words the header's button and is needed for the row's remove button.
 */
import { View } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Number,
  Pressable,
  scaledSize,
  sheet,
  Text,
  type ContentIconKey,
} from '@/components';
import type { TextKey } from '@/languages/types';
import { phoneText } from '@/utils/phoneNumbers';

type Shared = { underline?: boolean; isVodazo?: boolean };

type HeaderProps = Shared & {
  header: true;
  text: TextKey;
  icon: ContentIconKey;
  bold?: boolean;
  editable?: boolean;
  iconEdit?: boolean;
  onPress?: () => unknown;
};

/**
 * `translate` tells the two kinds of text apart: a key for the translations, or ready text such as
 * a plan name, which may be null.
 */
type RowProps = Shared & {
  header?: false;
  id?: string;
  price?: number;
  phone?: string;
  removeable?: boolean;
  /** Gets the row's id, or its price where it has none. */
  onPressRemove?: (key: string | number) => unknown;
  isFlashSale?: boolean;
  isAvailable?: boolean;
} & ({ translate: true; text: TextKey } | { translate?: false; text?: string | null });

/**
 * The button needs `onPress` as well as `editable`, which defaults to true. With `iconEdit` an
 * icon replaces the words, so `isVodazo` has no effect there.
 */
function Header({ text, icon, bold, editable = true, iconEdit, isVodazo, onPress }: HeaderProps) {
  return (
    <>
      <Image contentIcon source={icon} style={styles.icon} />
      <Text md bold={bold} text={text} style={styles.text} />
      {editable && onPress && (
        <Pressable testID={`SummaryEdit-${text}`} onPress={() => onPress()}>
          {iconEdit ? (
            <Icon name="kv-edit" size={moderateScale(24)} />
          ) : (
            <Text underline text={isVodazo ? 'button.addItem' : 'button.editItem'} />
          )}
        </Pressable>
      )}
    </>
  );
}

function SaleLabel({ isAvailable }: { isAvailable?: boolean }) {
  return isAvailable ? (
    <Text bold color={Color.skyBlue100} text="flashsale.available" style={styles.whole} />
  ) : (
    <Text bold color={Color.lightRed} text="flashsale.soldOut" style={styles.whole} />
  );
}

/**
 * A flash sale shows its availability in place of the price. A price of 0 is still drawn, since
 * the check is for undefined.
 */
function Row(props: RowProps) {
  const { id, price, phone, isFlashSale, onPressRemove } = props;
  // The id goes first, and an empty one falls back to the price: id `42` gives `42`, no id with
  // price 25000 gives 25000, and neither gives an empty string.
  const key = id || (price ?? '');
  return (
    <>
      <Text translate={false} numberOfLines={2} style={styles.text}>
        {props.translate ? <Text text={props.text} /> : props.text}
        {!!phone && ` - ${phoneText(phone)}`}
      </Text>
      {isFlashSale && <SaleLabel isAvailable={props.isAvailable} />}
      {!isFlashSale && price !== undefined && (
        <Number currency value={price} textProps={{ sm: true }} style={styles.whole} />
      )}
      {props.removeable && props.isVodazo && (
        <Pressable
          name={`SummaryRemove-${key}`}
          spoken="cart.remove"
          onPress={() => onPressRemove?.(key)}
          style={styles.remove}
        >
          <Image contentIcon source="kv-minus" tintColor={Color.white} style={styles.minus} />
        </Pressable>
      )}
    </>
  );
}

export function SummaryItem(props: HeaderProps | RowProps) {
  return (
    <View style={[styles.item, props.underline && styles.underlined]}>
      {props.header ? <Header {...props} /> : <Row {...props} />}
    </View>
  );
}

const styles = sheet({
  item: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), paddingVertical: METRICS.gutter.xs },
  underlined: { marginBottom: METRICS.gutter.xxxs, borderBottomWidth: 1, borderBottomColor: Color.grey25 },
  icon: scaledSize(40),
  text: { flex: 1 },
  whole: { flexShrink: 0 },
  remove: {
    ...scaledSize(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(10),
    backgroundColor: Color.freshOrange100,
  },
  minus: scaledSize(12),
});
