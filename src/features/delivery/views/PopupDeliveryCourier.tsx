import { useState } from 'react';
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  METRICS,
  moderateScale,
  Overlay,
  Pressable,
  RadioButton,
  ScrollView,
  sheet,
  Text,
  useOneAtATime,
} from '@/components';
import { courierChoices, type CourierChoice } from '@/features/orders/couriers/choices';
import type { TextKey } from '@/languages/types';
import type { LogisticCatalogue, LogisticPriceList } from '@/store/slices/logistic';
import { CourierLogo, CourierWords } from './parts';
import { SearchItemList } from './SearchItemList';

interface Props {
  item?: LogisticCatalogue;
  title?: TextKey | '';
  visible?: boolean;
  priceListData?: LogisticPriceList | null;
  isLoading?: boolean;
  selectedValue?: string;
  onSelectLogistic?: (choice: CourierChoice) => unknown;
  onRequestClose?: () => unknown;
  onSubmit?: () => unknown;
}

export function PopupDeliveryCourier(props: Props) {
  const { item, title, visible = false, priceListData, isLoading, selectedValue, onRequestClose } = props;
  const oneAtATime = useOneAtATime();
  const prices = JSON.stringify(priceListData);
  const [tapped, setTapped] = useState<{ value: string; prices: string }>();
  if (tapped && tapped.prices !== prices) setTapped(undefined);

  const choices = courierChoices(item, { priceListData });
  const pending = choices.find(({ value }) => value === tapped?.value);

  async function handOver() {
    if (!pending || !visible) return;
    await props.onSelectLogistic?.(pending);
    await onRequestClose?.();
    await props.onSubmit?.();
  }

  return (
    <Overlay
      visible={visible}
      placement="bottom"
      animation="fade"
      onRequestClose={onRequestClose}
      onBackdropPress={onRequestClose}
    >
      <BottomSheet testID="CourierSheet">
        <View style={styles.handle} />
        <Text lg bold role="heading" text={title} style={styles.title} />
        <ScrollView contentContainerStyle={styles.list}>
          {choices.map(choice => (
            <Pressable
              key={choice.value}
              testID={`Courier${choice.value}`}
              hitSlop={0}
              onPress={() => setTapped({ value: choice.value, prices })}
              style={styles.row}
            >
              <CourierLogo icon={choice.icon} />
              <CourierWords {...choice} />
              <RadioButton
                isShadow
                isChecklist={false}
                isSelected={choice.value === (pending?.value ?? selectedValue)}
              />
            </Pressable>
          ))}
          {isLoading && choices.length === 0 && [1, 2].map(row => <SearchItemList key={row} isLoading />)}
          {!isLoading && choices.length === 0 && (
            <Text color={Color.grey75} text="popup.desc.noCourier" style={styles.none} />
          )}
        </ScrollView>
        <Button
          name="ChooseCourier"
          title="button.choose"
          disabled={!pending}
          onPress={() => oneAtATime(handOver)}
          style={styles.button}
        />
      </BottomSheet>
    </Overlay>
  );
}

const styles = sheet({
  handle: {
    alignSelf: 'center',
    width: moderateScale(40),
    height: moderateScale(4),
    marginTop: METRICS.gutter.xs,
    borderRadius: moderateScale(2),
    backgroundColor: Color.grey25,
  },
  title: { flexShrink: 0, margin: METRICS.gutter.s, marginBottom: METRICS.gutter.xs },
  list: { paddingHorizontal: METRICS.gutter.s },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingVertical: moderateScale(12),
    borderBottomWidth: 1,
    borderBottomColor: Color.grey15,
  },
  none: { paddingVertical: METRICS.gutter.s },
  button: { marginTop: METRICS.gutter.s, marginHorizontal: METRICS.gutter.s },
});
