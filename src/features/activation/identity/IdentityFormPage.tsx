import {
  Button,
  Color,
  FormInputText,
  FormPage,
  Image,
  KeyboardSafeView,
  METRICS,
  moderateScale,
  NavBar,
  sheet,
  Text,
  Theme,
} from '@/components';
import { transformText } from '@/languages/languageHelper';
import { isAndroid } from '@/libraries';
import { useLanguage } from '@/store/hooks';
import { ConsentRow } from './ConsentRow';
import { canSubmit, isValid, noteOf, type IdentityField, type IdentityForm } from './form';

type Props = {
  form: IdentityForm;
  isUpdateData: boolean;
  needsConsent: boolean;
  onChangeText: (value: string, field: IdentityField) => void;
} & Record<'onToggleConsent' | 'onPressUserConsent' | 'onScan' | 'onSubmit' | 'onBack', () => void>;

export function IdentityFormPage({ form, isUpdateData, needsConsent, ...on }: Props) {
  const language = useLanguage();
  const scan = isAndroid ? transformText('text.identityRegistration.orScan', language) : '';

  const field = (name: IdentityField) =>
    ({
      type: name,
      testID: `Identity-${name}`,
      label: `form.label.${name}`,
      value: form.values[name],
      validation: isValid(form, name),
      simpleNotes: noteOf(form, name),
      simpleNotesColor: Color.grey75,
      keyboardType: 'number-pad',
      autoComplete: 'off',
      containerStyle: styles.field,
      onChangeText: on.onChangeText,
    }) as const;

  return (
    <KeyboardSafeView testID="screen-IdentityRegistration" style={styles.screen}>
      <NavBar title="requestSimCard.navbar.reactivation" onPressLeft={on.onBack} />
      <FormPage
        buttons={
          <Button
            title={isUpdateData ? 'button.identityRegistration.update' : 'button.identityRegistration.register'}
            disabled={!canSubmit(form, needsConsent)}
            debounceDuration={300}
            onPress={on.onSubmit}
          />
        }
      >
        <Text
          h2
          role="heading"
          text={isUpdateData ? 'title.identityRegistration.updateNikNokk' : 'title.identityRegistration.letsRegister'}
          style={styles.title}
        />
        {form.hasSerialField && (
          <>
            <Image source="imgSimCardScan" imgWidth={moderateScale(220)} style={styles.picture} />
            <FormInputText {...field('serialNumber')} simpleNotesColor={Color.skyBlue125} />
          </>
        )}
        <Text
          color={Color.grey75}
          text="title.identityRegistration.inputKtp"
          params={{ scan }}
          style={form.hasSerialField ? styles.secondLead : styles.lead}
        />
        <FormInputText {...field('nik')} rightIcon={isAndroid ? 'kv-scan' : ''} onPressIcon={on.onScan} />
        <FormInputText {...field('nokk')} />
        {needsConsent && (
          <ConsentRow isChecked={form.hasConsent} onToggle={on.onToggleConsent} onPressTerms={on.onPressUserConsent} />
        )}
      </FormPage>
    </KeyboardSafeView>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  screen: { backgroundColor: Theme.light },
  title: { marginTop: gutter.xs },
  picture: { alignSelf: 'center', marginTop: gutter.s },
  lead: { marginTop: gutter.xs, lineHeight: moderateScale(20) },
  secondLead: { marginTop: gutter.l, lineHeight: moderateScale(20) },
  field: { marginTop: gutter.xl },
});
