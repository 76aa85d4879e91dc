import { View } from 'react-native';
import {
  Button,
  Color,
  Lost,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  ScrollView,
  sheet,
  Text,
  useInsets,
  useTimeLeft,
} from '@/components';
import { useLanguage } from '@/store/hooks';
import type { PhoneNumberOffer } from '@/store/slices/phone';
import { formatTimes } from '@/utils/durations';
import { formatTime } from '@/utils/time';
import { SelectorPhoneNumber } from '../views/SelectorPhoneNumber';
import { NumberRows } from './NumberRows';

interface Props {
  numbers: PhoneNumberOffer[];
  chosen?: string;
  /** The digits whose results show; empty for the offered numbers. */
  customNumber: string;
  deadline?: number;
  isActive: boolean;
  isReload: boolean;
  isStuck: boolean;
  /** The number belongs to an order, and is no longer held for some minutes. */
  isLocked: boolean;
  /** When that order runs out. */
  orderDeadline?: string | null;
  canSearch: boolean;
  attemptCustomNumber: number;
  onReload: () => void;
  onPressSelectNumber: (msisdn: string, custom: boolean) => unknown;
  onPressOpenPickCustomNumber: () => void;
  onPressButton: () => void;
  navigateGoBack: () => unknown;
}

function TimeLeft({ deadline }: { deadline?: number }) {
  const { min, sec } = formatTimes(useTimeLeft(deadline) * 1000);
  return (
    <View style={styles.badge}>
      <Text translate={false} testID="NumberCountdown" role="timer" caption lg bold center color={Color.white}>
        {`${min}:${sec}`}
      </Text>
    </View>
  );
}

function HeldForOrder({ until }: { until?: string | null }) {
  const deadline = formatTime(until, 'DD MMMM YYYY HH:mm', useLanguage());
  const text = deadline ? 'text.chooseNumber.heldUntil' : 'text.chooseNumber.held';
  return <Text testID="HeldForOrder" caption lg color={Color.grey75} text={text} params={{ deadline }} />;
}

export function ViewChooseNumber(props: Props) {
  const { customNumber, attemptCustomNumber, canSearch, onReload } = props;
  const { bottom: clearance } = useInsets();
  const isLost = props.isStuck && props.numbers.length === 0;

  return (
    <View testID="screen-ChooseNumber" style={styles.page}>
      <NavBar title="navbar.chooseNumber" onPressLeft={props.navigateGoBack} />
      <View style={styles.heading}>
        <Text h3 bold role="heading" text="title.chooseNumber.chooseAvailableNumber" />
        {props.isLocked && <HeldForOrder until={props.orderDeadline} />}
        {!isLost && !props.isLocked && (
          <View style={styles.holding}>
            <Text caption lg color={Color.grey75} text="text.chooseNumber.chooseAvailableNumber" style={styles.words} />
            <TimeLeft deadline={props.deadline} />
          </View>
        )}
      </View>
      <ScrollView
        testID="NumberList"
        refreshing={props.isReload}
        onRefresh={onReload}
        contentContainerStyle={isLost ? styles.lost : styles.list}
      >
        {props.isStuck && !isLost && (
          <Button transparent name="ReloadNumbers" title="button.tryAgain" onPress={onReload} />
        )}
        {isLost ? (
          <Lost form="page" onRetry={onReload} />
        ) : (
          <NumberRows
            numbers={props.numbers}
            custom={customNumber !== ''}
            keyCustom={customNumber}
            selectedValue={props.chosen}
            isActive={props.isActive}
            onPress={props.onPressSelectNumber}
          />
        )}
        {canSearch && attemptCustomNumber > 0 && (
          <SelectorPhoneNumber
            isCustomNumberCTA
            attempt={attemptCustomNumber}
            onPress={props.onPressOpenPickCustomNumber}
          />
        )}
        {canSearch && customNumber !== '' && (
          <Pressable testID="BackToOriginal" onPress={onReload} style={styles.back}>
            <Text bold center text="title.chooseNumber.backToOriginal" style={styles.link} />
          </Pressable>
        )}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: clearance + s }]}>
        <Button name="CheckOutBtn" title="button.continueNext" disabled={!props.chosen} onPress={props.onPressButton} />
      </View>
    </View>
  );
}

const { xxxs, xxs, xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  heading: { gap: xxs, paddingHorizontal: m, paddingVertical: xs },
  holding: { flexDirection: 'row', alignItems: 'center', gap: xxxs },
  words: { flexShrink: 1 },
  badge: { width: moderateScale(54), paddingVertical: xxxs, borderRadius: xxs, backgroundColor: Color.grey100 },
  list: { gap: moderateScale(12), paddingHorizontal: m, paddingTop: xs, paddingBottom: m },
  lost: { flexGrow: 1 },
  back: { paddingVertical: xs },
  link: { textDecorationLine: 'underline' },
  footer: { paddingHorizontal: m, paddingTop: s, backgroundColor: Color.white },
});
