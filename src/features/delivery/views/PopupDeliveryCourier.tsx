/*
 * Offers the couriers in a bottom sheet and reports a choice only when it is confirmed. A tap is
 * kept locally and marked in the list; the button then hands it to the owner, closes the sheet and
 * submits. The tap is tied to the price list it was made on, so new prices void it and the user
 * has to choose again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  Loaded,
  METRICS,
  moderateScale,
  Overlay,
  Pressable,
  RadioButton,
  ScrollView,
  sheet,
  Text,
  useOneAtATime,
  type LoadState,
} from '@/components';
import { courierChoices, type CourierChoice } from '@/features/orders/couriers/choices';
import type { TextKey } from '@/languages/types';
import { doNothing } from '@/store/shapes';
import type { LogisticCatalogue, LogisticPriceList } from '@/store/slices/logistic';
import { CourierLogo, CourierWords } from './parts';
import { SearchItemList } from './SearchItemList';

interface Props {
  item?: LogisticCatalogue;
  title?: TextKey | '';
  visible?: boolean;
  priceListData?: LogisticPriceList | null;
  prices?: LoadState;
  selectedValue?: string;
  onSelectLogistic?: (choice: CourierChoice) => unknown;
  onRequestClose?: () => unknown;
  onSubmit?: () => unknown;
}

/**
 * Used when the caller passes no load state: nothing is loading or lost, so the sheet goes
 * straight to the choices or the empty text.
 */
const KNOWN: LoadState = { isLoading: false, isLost: false, reload: doNothing };

export function PopupDeliveryCourier(props: Props) {
  const { item, title, visible = false, priceListData, prices = KNOWN, selectedValue, onRequestClose } = props;
  const oneAtATime = useOneAtATime();
  // Compared as text, so a new object with the same prices keeps the tap and only changed content
  // drops it.
  const from = JSON.stringify(priceListData);
  const [tapped, setTapped] = useState<{ value: string; from: string }>();
  // Setting state during render makes React run the component again before it shows anything, so a
  // tap on old prices is never drawn. The condition is false on that second run, which ends the
  // loop.
  if (tapped && tapped.from !== from) setTapped(undefined);

  const choices = courierChoices(item, { priceListData });
  // Looked up afresh on each render, so the owner gets the choice with its current data. A courier
  // that is no longer offered gives undefined, which disables the button.
  const pending = choices.find(({ value }) => value === tapped?.value);

  // The three steps wait for one another: the choice is handed over first, then the sheet closes,
  // then the owner submits. If one rejects, the later ones don't run. The check at the top stops a
  // call that arrives without a pending choice or after the sheet was hidden.
  async function handOver() {
    if (!pending || !visible) return;
    await props.onSelectLogistic?.(pending);
    await onRequestClose?.();
    await props.onSubmit?.();
  }

  // The mark follows the tap and falls back to selectedValue: with "A" selected, tapping "B" marks
  // B, and a changed price list brings the mark back to A. The button needs a tap of its own, so a
  // courier that is merely preselected can't be confirmed.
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
          <Loaded
            load={{ ...prices, isEmpty: choices.length === 0 }}
            placeholder={[1, 2].map(row => (
              <SearchItemList key={row} isLoading />
            ))}
            empty="popup.desc.noCourier"
          >
            {choices.map(choice => (
              <Pressable
                key={choice.value}
                testID={`Courier${choice.value}`}
                hitSlop={0}
                onPress={() => setTapped({ value: choice.value, from })}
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
          </Loaded>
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
  button: { marginTop: METRICS.gutter.s, marginHorizontal: METRICS.gutter.s },
});
