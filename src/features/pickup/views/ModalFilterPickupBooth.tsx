import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  FONTS,
  Icon,
  METRICS,
  moderateScale,
  Overlay,
  Pressable,
  RadioButton,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import type { OutletFilter } from '../outlets/rules';

interface Props {
  visible: boolean;
  listFilter: OutletFilter[];
  selectedFilter: OutletFilter;
  onPressFilterType: (filter: OutletFilter) => unknown;
  /** Every way out of the sheet. */
  onPressButton: () => unknown;
}

export function ModalFilterPickupBooth({
  visible,
  listFilter,
  selectedFilter,
  onPressFilterType,
  onPressButton,
}: Props) {
  const close = () => onPressButton();
  return (
    <Overlay visible={visible} backdropColor={Color.transparentGrey} onBackdropPress={close} onRequestClose={close}>
      <BottomSheet>
        <View style={[styles.row, styles.head]}>
          <Text lg bold role="heading" text="filterPickup.title" />
          <Pressable name="CloseFilterPickup" spoken="button.close" onPress={close}>
            <Icon name="kv-close" size={FONTS.size.XXL} />
          </Pressable>
        </View>
        <ScrollView bounces={false}>
          {listFilter.map(filter => (
            <Pressable
              key={filter}
              name={`filterPickup.${filter}`}
              hitSlop={0}
              onPress={() => onPressFilterType(filter)}
              style={styles.row}
            >
              <Text md bold={filter === selectedFilter} text={`filterPickup.${filter}`} />
              <RadioButton isShadow bottom isChecklist={false} isSelected={filter === selectedFilter} />
            </Pressable>
          ))}
        </ScrollView>
        <Button name="BtnCtnFilterpickup" title="filterPickup.button" onPress={close} style={styles.apply} />
      </BottomSheet>
    </Overlay>
  );
}

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: moderateScale(48),
    paddingHorizontal: METRICS.gutter.m,
  },
  head: { marginTop: moderateScale(12) },
  apply: { marginTop: moderateScale(12), marginHorizontal: METRICS.gutter.m },
});
