import { View } from 'react-native';
import {
  Button,
  Color,
  Image,
  METRICS,
  moderateScale,
  NavigationContainer,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import { LINE_KINDS, type BasketLine, type LineKind } from '@/features/orders/basket/basketLines';
import { basketStyles, BasketTotal, Panel, Rule } from '@/features/orders/views/basketParts';
import { CartItem } from './CartItem';
import { CartItemHeader } from './CartItemHeader';

const heads = {
  nontelco: { icon: 'kv-shop-bag', text: 'nontelco.basket.title' },
  package: { icon: 'kv-data', text: 'title.package' },
  addon: { icon: 'kv-topping', text: 'title.addon' },
  credit: { icon: 'kv-topup', text: 'title.credits' },
} as const;

interface Props {
  lines: BasketLine[];
  total: number;
  goBack: () => void;
  onPressEdit: (kind: Exclude<LineKind, 'nontelco'>) => unknown;
  onRemoveLine: (line: BasketLine) => unknown;
  onSubmitOrder: () => unknown;
}

export function CartView({ lines, total, goBack, onPressEdit, onRemoveLine, onSubmitOrder }: Props) {
  const cards = LINE_KINDS.map(kind => {
    const group = lines.filter(line => line.kind === kind);
    if (group.length === 0) return null;
    return (
      <Panel key={kind} testID={`CartGroup-${kind}`}>
        <CartItemHeader {...heads[kind]} onPressAdd={kind === 'nontelco' ? undefined : () => onPressEdit(kind)} />
        <Rule />
        {group.map((line, index) => (
          <CartItem key={line.key} line={line} underline={index < group.length - 1} onPressRemove={onRemoveLine} />
        ))}
      </Panel>
    );
  });

  return (
    <NavigationContainer
      title="navbar.myCart"
      disableLeftNavigation
      onPressRight={goBack}
      containerStyle={styles.screen}
    >
      <BasketTotal label="title.payment.totalAmount" total={total} />
      {lines.length > 0 ? (
        <ScrollView contentContainerStyle={basketStyles.cards}>{cards}</ScrollView>
      ) : (
        <View testID="CartEmpty" style={styles.empty}>
          <Image source="img-with-empty-cart" resizeMode="contain" style={styles.picture} />
          <Text md center color={Color.grey100} text="cart.empty" />
        </View>
      )}
      <Button
        name="CartSubmit"
        title="button.payment.continuePayment"
        disabled={total === 0}
        onPress={() => onSubmitOrder()}
        style={styles.submit}
      />
    </NavigationContainer>
  );
}

const styles = sheet({
  screen: { backgroundColor: Color.grey15 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: METRICS.gutter.s, padding: METRICS.gutter.l },
  picture: { width: moderateScale(200), height: moderateScale(160) },
  submit: { margin: METRICS.gutter.s, marginTop: METRICS.gutter.xs },
});
