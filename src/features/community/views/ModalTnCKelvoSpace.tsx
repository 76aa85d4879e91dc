import { Button, Color, METRICS, Pressable, RadioButton, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { SpaceInfoSet } from '@/store/slices/kelvospace';
import { InfoSheet } from './InfoSheet';

type Props = {
  lang?: Language;
  data?: SpaceInfoSet;
  typeInfo?: keyof SpaceInfoSet | '';
  tncType?: string;
  agree?: boolean;
  visible?: boolean;
  onPressTop?: () => unknown;
  onPressBottom?: () => unknown;
  onPressRadioButton?: () => unknown;
  handleTnCKelvoSpace?: (url: string) => unknown;
};

export function ModalTnCKelvoSpace({
  lang = 'id',
  data,
  typeInfo,
  tncType = '',
  agree = false,
  visible = false,
  onPressTop,
  onPressBottom,
  onPressRadioButton,
  handleTnCKelvoSpace,
}: Props) {
  if (!data || !typeInfo) return null;
  const terms = typeInfo === 'tnc' ? data.tnc[tncType] : data[typeInfo];

  return (
    <InfoSheet
      testID="CommunityTerms"
      info={terms}
      lang={lang}
      visible={visible}
      ending={
        <Text
          bold
          underline
          role="link"
          testID="CommunityTermsLink"
          text="kelvoSpace.button.here"
          onPress={() => handleTnCKelvoSpace?.(terms?.url ?? '')}
        />
      }
      aboveButtons={
        <Pressable name="CommunityAgree" onPress={() => onPressRadioButton?.()} style={styles.agreement}>
          <RadioButton isSelected={agree} style={!agree && styles.unticked} />
          <Text text="kelvoSpace.button.agree" />
        </Pressable>
      }
    >
      <Button small name="CommunityContinue" title="button.continue" disabled={!agree} onPress={onPressTop} />
      <Button small transparent name="CommunityCancel" title="kelvoSpace.button.cancel" onPress={onPressBottom} />
    </InfoSheet>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  agreement: { flexDirection: 'row', alignItems: 'center', gap: gutter.xs, paddingTop: gutter.xs },
  unticked: { borderColor: Color.grey50 },
});
