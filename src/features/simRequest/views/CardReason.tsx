import { Color, moderateScale, Pressable, RadioButton, sheet, Text } from '@/components';
import { BROKEN_SIM, LOST_SIM } from '@/utils/constants';
import type { Reason } from '../documents/form';
import { StepCard } from '../documents/StepCard';

const reasons = [
  { value: LOST_SIM, name: 'chooseLostChangeSIM', text: 'requestSimCard.activeUser.radioLost' },
  { value: BROKEN_SIM, name: 'chooseBrokenChangeSIM', text: 'requestSimCard.activeUser.radioBroken' },
] as const;

export function CardReason({ reason, onChoose }: { reason?: Reason; onChoose: (reason: Reason) => void }) {
  return (
    <StepCard step="1" title="requestSimCard.activeUser.reason" isComplete={!!reason}>
      <Text caption lg color={Color.grey75} text="requestSimCard.activeUser.radioCaption" />
      {reasons.map(({ value, name, text }) => (
        <Pressable
          key={value}
          name={name}
          hitSlop={0}
          onPress={() => onChoose(value)}
          style={[styles.row, reason === value && styles.chosen]}
        >
          <Text text={text} style={styles.text} />
          <RadioButton isSelected={reason === value} />
        </Pressable>
      ))}
    </StepCard>
  );
}

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: moderateScale(12),
    borderWidth: 1,
    borderRadius: moderateScale(12),
    borderColor: Color.grey25,
  },
  chosen: { borderColor: Color.skyBlue100, backgroundColor: Color.skyBlue25 },
  text: { flex: 1 },
});
