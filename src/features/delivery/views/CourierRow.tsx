/*
 * Draws one courier as a selectable row with its duration and price, and opens its extra
 * information below once it is chosen. The row holds no selection itself: the owner passes
 * isChosen and reacts to onPress. The information sits outside the pressable area, so selecting or
 * scrolling its text doesn't count as choosing the courier.
 */
import { View } from 'react-native';
import {
  Badge,
  Color,
  FONTS,
  Html,
  METRICS,
  moderateScale,
  Number,
  Pressable,
  RadioButton,
  sheet,
  Text,
} from '@/components';
import { openingLines, type CourierChoice } from '@/features/orders/couriers/choices';
import { CourierLogo } from './parts';

interface Props {
  choice: CourierChoice;
  isChosen: boolean;
  /** With a badge where the delivery costs nothing. */
  marksFree?: boolean;
  onPress: () => unknown;
}

/**
 * The free badge needs both marksFree and a cost of exactly 0; a cost that isn't known earns none.
 * The information block needs a chosen row and non-empty text, so opening hours without
 * additionalInformation aren't shown.
 */
export function CourierRow({ choice, isChosen, marksFree, onPress }: Props) {
  return (
    <>
      <Pressable name={`LogisticBtn${choice.value}`} hitSlop={0} onPress={onPress} style={styles.row}>
        <CourierLogo icon={choice.icon} />
        <View style={styles.words}>
          <Text translate={false}>{choice.title}</Text>
          <Text translate={false} caption md color={Color.grey75}>
            {choice.duration}
          </Text>
          <View style={styles.price}>
            <Number currency bold value={choice.deliveryCost} />
            {marksFree && choice.deliveryCost === 0 && <Badge text="roduz.delivery.free" />}
          </View>
        </View>
        <RadioButton isSelected={isChosen} />
      </Pressable>
      {isChosen && !!choice.additionalInformation && <CourierInformation {...choice} />}
    </>
  );
}

/**
 * Takes the whole choice by spread but reads only two fields. openingLines() yields pairs of label
 * and hours, each drawn as one line, such as "Senin" followed by " : 08.00".
 */
function CourierInformation({ additionalInformation, openingHours }: CourierChoice) {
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

/**
 * Lives outside the component so that Html gets the same object on each render.
 */
const tags = { p: { marginTop: 0, marginBottom: moderateScale(4) } };

/**
 * The fixed width of days puts the colons of all opening lines under each other, however long the
 * labels are.
 */
const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), padding: METRICS.gutter.s },
  words: { flex: 1, gap: moderateScale(2) },
  price: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs },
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
