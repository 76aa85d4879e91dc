import { View } from 'react-native';
import {
  Color,
  FONTS,
  Html,
  Loaded,
  METRICS,
  moderateScale,
  Number,
  Pressable,
  RadioButton,
  sheet,
  Text,
  type LoadState,
  type TitledPopup,
} from '@/components';
import type { LogisticCatalogue, LogisticPaymentCondition, LogisticPriceList } from '@/store/slices/logistic';
import { courierChoices, openingLines, type CourierChoice } from '../couriers/choices';
import { noticeOf } from '../popups';
import { CourierLogo, Panel } from './parts';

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

  const choices = courierChoices(logisticData, terms);
  return (
    <View style={styles.list}>
      <Loaded load={{ ...prices, isEmpty: choices.length === 0 }} empty="popup.desc.noCourier">
        {choices.map(choice => {
          const isChosen = choice.value === selectedValue;
          return (
            <Panel key={choice.value} style={[styles.card, isChosen && styles.chosen]}>
              <Pressable
                name={`LogisticBtn${choice.value}`}
                onPress={() => onSelectLogistic?.(choice)}
                style={styles.row}
              >
                <CourierLogo icon={choice.icon} />
                <View style={styles.words}>
                  <Text translate={false}>{choice.title}</Text>
                  <Text translate={false} caption md color={Color.grey75}>
                    {choice.duration}
                  </Text>
                  <Number currency bold value={choice.deliveryCost} />
                </View>
                <RadioButton isSelected={isChosen} />
              </Pressable>
              {isChosen && !!choice.additionalInformation && <CourierInformation {...choice} />}
            </Panel>
          );
        })}
      </Loaded>
    </View>
  );
}

export function CourierInformation({ additionalInformation, openingHours }: CourierChoice) {
  return (
    <View style={styles.information}>
      <Html
        html={additionalInformation}
        selectable
        allowFontScaling={false}
        baseStyle={styles.note}
        tagsStyles={tags}
      />
      {openingLines(openingHours).map(([label, hours], index) => (
        <View key={index} style={styles.hours}>
          <Text translate={false} caption lg style={styles.days}>
            {label}
          </Text>
          <Text translate={false} caption lg>{` : ${hours}`}</Text>
        </View>
      ))}
    </View>
  );
}

const tags = { p: { marginTop: 0, marginBottom: moderateScale(4) } };

const styles = sheet({
  list: { gap: moderateScale(12) },
  card: { borderWidth: 1, borderColor: Color.white },
  chosen: { borderColor: Color.skyBlue100 },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), padding: METRICS.gutter.s },
  words: { flex: 1, gap: moderateScale(2) },
  information: {
    gap: moderateScale(2),
    marginHorizontal: METRICS.gutter.s,
    paddingVertical: moderateScale(12),
    borderTopWidth: 1,
    borderTopColor: Color.grey25,
  },
  note: { fontSize: FONTS.size.XS, color: Color.grey75 },
  hours: { flexDirection: 'row' },
  days: { width: moderateScale(100) },
});
