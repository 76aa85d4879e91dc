import { Color, FormInputText, METRICS, moderateScale, sheet, Text } from '@/components';
import { isAndroid } from '@/libraries';
import { StepCard } from '../documents/StepCard';

type Props = {
  value: string;
  isInvalid: boolean;
  onChangeText: (text: string) => void;
  onBlur: () => void;
  onScan: () => void;
};

export function CardInputKTP({ value, isInvalid, onChangeText, onBlur, onScan }: Props) {
  return (
    <StepCard step="2" title="requestSimCard.activeUser.dataKTP" isComplete={value !== '' && !isInvalid}>
      <FormInputText
        testID="ChangeSimInputKtp"
        label="requestSimCard.activeUser.titleNIK"
        value={value}
        keyboardType="number-pad"
        autoComplete="off"
        rightIcon={isAndroid ? 'kv-scan' : ''}
        iconRightStyle={styles.scan}
        containerStyle={styles.field}
        onChangeText={text => onChangeText(text)}
        onBlur={onBlur}
        onPressIcon={onScan}
      />
      <Text
        caption
        md
        aria-live="polite"
        color={isInvalid ? Color.red : Color.grey75}
        text={isInvalid ? 'requestSimCard.validationNIK' : 'requestSimCard.activeUser.notesInputKTP'}
      />
    </StepCard>
  );
}

const styles = sheet({ field: { marginTop: METRICS.gutter.s }, scan: { fontSize: moderateScale(16) } });
