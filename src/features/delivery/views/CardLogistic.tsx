/*
 * Lists the couriers for the chosen area as selectable cards. Until prices is passed there is no
 * area to price, so a single placeholder card stands there and a tap on it asks for the address
 * first. After that, courierChoices() turns the catalogue and the terms into choices, and Loaded
 * takes care of waiting, failure and an empty list.
 */
import { View } from 'react-native';
import {
  Color,
  Loaded,
  METRICS,
  moderateScale,
  noticeOf,
  Panel,
  Pressable,
  sheet,
  Text,
  type LoadState,
  type TitledPopup,
} from '@/components';
import { courierChoices, type CourierChoice } from '@/features/orders/couriers/choices';
import type { LogisticCatalogue, LogisticPaymentCondition, LogisticPriceList } from '@/store/slices/logistic';
import { CourierRow } from './CourierRow';
import { CourierLogo } from './parts';

interface Props {
  logisticData?: LogisticCatalogue | null;
  priceListData?: LogisticPriceList | null;
  paymentCondition?: LogisticPaymentCondition | null;
  /** Absent until an area has been chosen. */
  prices?: LoadState;
  selectedValue?: string;
  isReqSimActiveUser?: boolean;
  reqSetPopUp?: (popup: TitledPopup) => unknown;
  onSelectLogistic?: (choice: CourierChoice) => unknown;
}

/**
 * The rest object terms holds priceListData, paymentCondition and isReqSimActiveUser and goes
 * whole to courierChoices(). A new prop that isn't taken out by name here would end up there too.
 */
export function CardLogistic({ logisticData, prices, selectedValue, reqSetPopUp, onSelectLogistic, ...terms }: Props) {
  if (!prices) {
    return (
      <Panel>
        <Pressable
          testID="LogisticPlaceholder"
          onPress={() => reqSetPopUp?.(noticeOf('pleaseInputAddress', { type: 'jne' }))}
          style={styles.row}
        >
          <CourierLogo size={28} />
          <Text bold text="button.checkOut.delivery" />
        </Pressable>
      </Panel>
    );
  }

  // An empty result is reported to Loaded as isEmpty, next to the load state of the prices.
  const choices = courierChoices(logisticData, terms);
  return (
    <View style={styles.list}>
      <Loaded load={{ ...prices, isEmpty: choices.length === 0 }} empty="popup.desc.noCourier">
        {choices.map(choice => {
          const isChosen = choice.value === selectedValue;
          return (
            <Panel key={choice.value} style={[styles.card, isChosen && styles.chosen]}>
              <CourierRow choice={choice} isChosen={isChosen} onPress={() => onSelectLogistic?.(choice)} />
            </Panel>
          );
        })}
      </Loaded>
    </View>
  );
}

/**
 * Cards have a white border from the start, so choosing one only changes its colour and doesn't
 * shift the layout.
 */
const styles = sheet({
  list: { gap: moderateScale(12) },
  card: { borderWidth: 1, borderColor: Color.white },
  chosen: { borderColor: Color.skyBlue100 },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), padding: METRICS.gutter.s },
});
