import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Number, Pressable, sheet, Text } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { isIos } from '@/libraries';
import { useLanguage } from '@/store/hooks';
import { ADDON, CREDIT, PACKAGE } from '@/utils/constants/orders';
import { lineOf } from '../editing';
import { GOODS, groupTypeOf, savingOn, type CheckoutItem, type CheckoutItemGroup } from '../items';
import type { Editing } from '../useEditing';
import { layout } from './parts';

const heads = [
  { type: PACKAGE, title: 'newCheckout.package', icon: 'kv-data' },
  { type: ADDON, title: 'newCheckout.addon', icon: 'kv-topping' },
  { type: CREDIT, title: 'newCheckout.credit', icon: 'kv-call' },
  { type: GOODS, title: 'newCheckout.nontelco', icon: 'kv-shop-bag' },
] as const;

type ListProps = { editing: Editing; isSoldout: boolean };

function ItemRow({ item, editing, isSoldout }: ListProps & { item: CheckoutItem }) {
  const language = useLanguage();
  const type = groupTypeOf(item);
  const goods = item.detail?.merchandiseData;
  const name = type === CREDIT ? transformText('newCheckout.credit', language) : item.plan_name;
  const ink = isSoldout ? Color.grey50 : Color.black;
  const note = { caption: true, lg: true, color: isSoldout ? Color.grey50 : Color.grey75 };

  return (
    <View testID={`CheckoutItem-${lineOf(item)}`} style={layout.row}>
      {type === GOODS && <Image source={{ uri: goods?.imageUrl ?? '' }} grayscale={isSoldout} style={styles.picture} />}
      <View style={layout.words}>
        <Text bold translate={false} color={ink}>
          {name}
        </Text>
        {type === CREDIT ? (
          <Number currency bold value={item.plan_price} textProps={{ ...note, md: false }} />
        ) : (
          <Text {...note} translate={false}>
            {[item.quota, item.validity].filter(Boolean).join('  |  ')}
          </Text>
        )}
        {type === GOODS && (
          <View style={layout.row}>
            <Text {...note} translate={false}>
              {item.merchandise?.attribute?.map(({ attribute_value }) => attribute_value).join(', ')}
            </Text>
            {editing.isEdit && !isSoldout && goods && !goods.isNoVariant && (
              <Pressable testID={`BtnVariant-${item.plan_id}`} onPress={() => editing.changeVariant(item)}>
                <Text {...note} bold underline color={Color.skyBlue125} text="newCheckout.change" />
              </Pressable>
            )}
          </View>
        )}
        {isSoldout && <Text {...note} bold color={Color.lightRed} text="nontelco.soldOut.label" />}
      </View>
      <View style={styles.prices}>
        {savingOn(item) > 0 && (
          <Number currency value={item.fakePrice} style={styles.struck} textProps={{ ...note, md: false }} />
        )}
        <Number currency bold value={item.plan_price} textProps={{ color: ink, md: false }} />
      </View>
      {(editing.isEdit || isSoldout) && (
        <Pressable
          name={`BtnRemove-${lineOf(item)}`}
          accessibilityLabel={`${transformText('cart.remove', language)} ${name}`}
          onPress={() => editing.remove(item)}
        >
          <Image source="img-new-checkout-trash" resizeMode="contain" style={layout.icon} />
        </Pressable>
      )}
    </View>
  );
}

function Group({ group: { plan_type, items }, editing, isSoldout }: ListProps & { group: CheckoutItemGroup }) {
  const head = heads.find(({ type }) => type === plan_type);
  return (
    <View style={[layout.section, styles.group]}>
      {head && (
        <View style={layout.row}>
          <Image contentIcon source={head.icon} style={layout.icon} />
          <Text bold color={Color.grey75} text={head.title} style={layout.words} />
          {editing.isEdit && (
            <Pressable
              name={`BtnAdd-${plan_type}`}
              spoken={plan_type === GOODS ? 'button.edit' : 'button.addItem'}
              onPress={() => editing.add(plan_type)}
            >
              {plan_type === GOODS ? (
                <Icon name="kv-edit" size={moderateScale(22)} color={Color.skyBlue125} />
              ) : (
                <Image source="img-new-checkout-add" resizeMode="contain" style={layout.icon} />
              )}
            </Pressable>
          )}
        </View>
      )}
      {items.map((item, place) => (
        <ItemRow key={place} item={item} editing={editing} isSoldout={isSoldout && plan_type === GOODS} />
      ))}
    </View>
  );
}

function Folding({ isOpen, foldedHeight, children }: { isOpen: boolean; foldedHeight: number; children: ReactNode }) {
  const [natural, setNatural] = useState(0);
  const [opening] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  useEffect(() => {
    const toValue = isOpen ? 1 : 0;
    const motion = Animated.timing(opening, { toValue, duration: 250, easing: Easing.ease, useNativeDriver: false });
    motion.start();
    return () => motion.stop();
  }, [opening, isOpen]);
  const height = opening.interpolate({ inputRange: [0, 1], outputRange: [Math.min(foldedHeight, natural), natural] });

  return (
    <Animated.View style={[styles.folding, natural > 0 && { height }]}>
      <View style={natural > 0 && styles.unbounded} onLayout={event => setNatural(event.nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

export function ItemList({ editing, isSoldout, canFold }: ListProps & { canFold: boolean }) {
  const { groups } = editing;
  const isOpen = editing.isExpand || !canFold;
  const shown = isOpen || isIos ? groups : groups.slice(0, 1).map(group => ({ ...group, items: [group.items[0]] }));
  const cards = shown.map(group => (
    <Group key={group.plan_type} group={group} editing={editing} isSoldout={isSoldout} />
  ));

  return isIos ? (
    <Folding isOpen={isOpen} foldedHeight={moderateScale(groups[0]?.plan_type === GOODS ? 155 : 135)}>
      {cards}
    </Folding>
  ) : (
    <View>{cards}</View>
  );
}

const styles = sheet({
  group: { paddingVertical: moderateScale(12), borderBottomWidth: 1, borderColor: Color.grey15 },
  picture: { width: moderateScale(48), height: moderateScale(48), borderRadius: METRICS.gutter.xs },
  prices: { alignItems: 'flex-end', gap: 2 },
  struck: { textDecorationLine: 'line-through' },
  folding: { overflow: 'hidden' },
  unbounded: { position: 'absolute', top: 0, right: 0, left: 0 },
});
