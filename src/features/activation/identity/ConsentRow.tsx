import { View } from 'react-native';
import { Checkbox, Color, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';

type Props = { isChecked: boolean; onToggle?: () => void; onPressTerms?: () => void };

/** Without `onToggle` the box cannot be changed. */
export function ConsentRow({ isChecked, onToggle, onPressTerms }: Props) {
  const language = useLanguage();
  const [before, terms, after] = ([1, 2, 3] as const).map(part =>
    transformText(`userConsent.identityRegistration.title${part}`, language),
  );
  const box = <Checkbox isChecked={isChecked} isDisabled={!onToggle} style={styles.box} />;

  return (
    <View style={styles.row}>
      {onToggle ? (
        <Pressable testID="IdentityConsent" accessibilityLabel={before + terms + after} onPress={onToggle}>
          {box}
        </Pressable>
      ) : (
        box
      )}
      <Text caption lg translate={false} color={Color.grey100} style={styles.text}>
        {before}
        <Text caption lg bold underline role="link" translate={false} onPress={() => onPressTerms?.()}>
          {terms}
        </Text>
        {after}
      </Text>
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: moderateScale(12), marginTop: METRICS.gutter.m },
  box: { borderWidth: 1, borderColor: Color.grey50 },
  text: { flex: 1, lineHeight: moderateScale(19) },
});
