/*
 * Shows a sheet of phone numbers to choose from, with a countdown, a confirm button and an
 * optional link to search again. The component holds no state: the choice, the countdown text and
 * the remaining attempts come in as props, and presses go out through the handlers. The countdown
 * text also acts as a switch, because reaching zero turns off both the list and the button.
 */
import { Button, Color, Icon, METRICS, Pressable, sheet, Text } from '@/components';
import { NumberRows } from '@/features/join/number/NumberRows';
import { NumberSheet } from '@/features/join/number/NumberSheet';
import type { PhoneNumberOffer } from '@/store/slices/phone';

interface Props {
  number?: PhoneNumberOffer[];
  visible?: boolean;
  isActive?: boolean;
  /** A choice may be confirmed. */
  isEnabled?: boolean;
  keyCustom?: string;
  selectedNumber?: string;
  timerString?: string;
  attempCustomNumber?: number;
  selectNumberHandler?: (msisdn: string, custom: boolean) => unknown;
  onVisibleOwnNumber?: (isVisible: true) => unknown;
  onPress?: () => unknown;
  onModalClose?: () => unknown;
}

/**
 * Compared as plain text, so timerString must use exactly this form for the end of the countdown
 * to be noticed.
 */
const NO_TIME = '00:00';

export function ModalListYourOwnNumber(props: Props) {
  const { number = [], isActive = false, isEnabled = false, attempCustomNumber = 0 } = props;
  // An absent or empty timer counts as run out, not as unlimited time.
  const time = props.timerString || NO_TIME;
  // With isEnabled true, '00:10' allows confirming and '00:00' does not. The same flag hides the
  // selection mark below, so a number is never marked while the button is disabled.
  const canConfirm = isEnabled && time !== NO_TIME;

  return (
    <NumberSheet
      testID="NumberListSheet"
      visible={props.visible}
      title="title.chooseNumber.chooseAvailableNumber"
      onClose={props.onModalClose}
      button={<Button title="button.continue" disabled={!canConfirm} onPress={() => props.onPress?.()} />}
    >
      <Text translate={false} center>
        <Text color={Color.grey75} text="title.chooseNumber.numberWillBeDeletedIn" />
        <Text translate={false} bold>
          {time}
        </Text>
      </Text>
      <NumberRows
        custom
        numbers={number}
        keyCustom={props.keyCustom}
        isActive={isActive && time !== NO_TIME}
        selectedValue={canConfirm ? props.selectedNumber : ''}
        onPress={props.selectNumberHandler}
      />
      {attempCustomNumber > 0 && (
        <Pressable onPress={() => props.onVisibleOwnNumber?.(true)} style={styles.again}>
          <Icon name="kv-number" size={24} color={Color.black} />
          <Text translate={false} bold>
            <Text bold text="title.chooseNumber.searchNewYourNumber" />
            {`(${attempCustomNumber}x)`}
          </Text>
        </Pressable>
      )}
    </NumberSheet>
  );
}

const { xs } = METRICS.gutter;

const styles = sheet({
  again: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: xs, marginTop: xs },
});
