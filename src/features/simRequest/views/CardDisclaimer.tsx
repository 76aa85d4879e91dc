import { Color, moderateScale, Pressable, RadioButton, sheet, Text } from '@/components';
import { StepCard } from '../documents/StepCard';

export function CardDisclaimer({ agree, onToggle }: { agree: boolean; onToggle: () => void }) {
  return (
    <StepCard title="requestSimCard.activeUser.disclaimer">
      <Text caption lg color={Color.grey100} text="requestSimCard.activeUser.noteDislaimer" style={styles.note} />
      <Pressable name="ReqSimAgreeBtn" onPress={onToggle} style={styles.row}>
        <RadioButton isSelected={agree} />
        <Text caption lg bold text="requestSimCard.activeUser.agree" />
      </Pressable>
    </StepCard>
  );
}

const styles = sheet({
  note: { lineHeight: moderateScale(19) },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), minHeight: moderateScale(32) },
});
