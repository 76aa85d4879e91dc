/*
 * Tells the user in a failed-state sheet that a number is not available and how many attempts are
 * left. The button and closing the sheet both call onPress, so the parent can't tell the two
 * apart.
 */
import { Button, Color, Text } from '@/components';
import { NumberSheet } from '@/features/join/number/NumberSheet';

type Props = { visible?: boolean; attemp?: number; onPress?: () => unknown };

/**
 * The description's name parameter is fixed at 5 and does not follow attemp, which appears
 * separately, as in '3x'.
 */
export function ModalNumberNotAvailable({ visible, attemp = 0, onPress }: Props) {
  return (
    <NumberSheet
      hasFailed
      testID="NoNumberSheet"
      visible={visible}
      title="title.chooseNumber.numberNotAvailable"
      onClose={onPress}
      button={<Button title="button.seeAnotherNumber" onPress={() => onPress?.()} />}
    >
      <Text translate={false} center>
        <Text color={Color.grey75} text="text.descNumberNotAvailable" params={{ name: 5 }} />
        <Text translate={false} bold>{`${attemp}x`}</Text>
        <Text color={Color.grey75} text="text.again" />
      </Text>
    </NumberSheet>
  );
}
