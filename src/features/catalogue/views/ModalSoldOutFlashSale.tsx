import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  Icon,
  METRICS,
  moderateScale,
  Overlay,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import { SummaryItem } from '@/features/orders/views/SummaryItem';
import { soldOutButton, type OrderedItem } from '../flashSale/stock';
import { Card } from './parts/Card';

const groups = [
  { key: 'bundleFS', type: 'package', title: 'title.package', icon: 'kv-data' },
  { key: 'addonFS', type: 'addon', title: 'title.addon', icon: 'kv-topping' },
] as const;

type Props = {
  visible?: boolean;
  isVodazo?: boolean;
  listSelectedItem?: readonly OrderedItem[];
  onPressEdit?: (group: (typeof groups)[number]['key']) => unknown;
  onPressButton?: () => unknown;
  onRequestClose?: () => unknown;
};

export function ModalSoldOutFlashSale(props: Props) {
  const {
    visible = false,
    isVodazo = false,
    listSelectedItem = [],
    onPressEdit,
    onPressButton,
    onRequestClose,
  } = props;
  const close = () => onRequestClose?.();

  return (
    <Overlay visible={visible} animation="slide" backdropColor={Color.transparentGrey} onRequestClose={close}>
      <BottomSheet style={styles.sheet}>
        <View style={styles.head}>
          <Icon name="kv-close" objectId="CloseSoldOut" size={gutter.m} onPress={close} style={styles.close} />
          <Text h3 role="heading" text="flashsale.popupSoldOut.title" />
          <Text caption lg color={Color.grey75} text="flashsale.popupSoldOut.desc" />
        </View>
        <ScrollView contentContainerStyle={styles.groups}>
          {groups.map(({ key, type, title, icon }) => {
            const items = listSelectedItem.filter(item => item.plan_type === type);
            if (items.length === 0) return null;
            return (
              <Card key={key} name={key} contentStyle={styles.group}>
                <SummaryItem
                  header
                  bold
                  underline
                  iconEdit
                  text={title}
                  icon={icon}
                  onPress={() => onPressEdit?.(key)}
                />
                {items.map((item, place) => (
                  <SummaryItem key={place} isFlashSale isAvailable={!item.isSold} text={item.plan_name} />
                ))}
              </Card>
            );
          })}
        </ScrollView>
        <Button
          title={soldOutButton(listSelectedItem, isVodazo)}
          onPress={() => onPressButton?.()}
          style={styles.button}
        />
      </BottomSheet>
    </Overlay>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  sheet: { marginTop: moderateScale(100) },
  head: { gap: gutter.xxs, paddingHorizontal: gutter.m, paddingTop: gutter.s },
  close: { alignSelf: 'flex-end' },
  groups: { gap: gutter.s, paddingHorizontal: gutter.m, paddingVertical: gutter.s },
  group: { paddingHorizontal: gutter.s, paddingVertical: gutter.xxxs },
  button: { marginHorizontal: gutter.m, marginTop: gutter.xs },
});
