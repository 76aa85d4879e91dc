import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import {
  Button,
  Color,
  FormInputText,
  FormPage,
  Image,
  InputArea,
  KeyboardSafeView,
  METRICS,
  moderateScale,
  NavBar,
  sheet,
  Text,
  Theme,
  useTimeLeft,
} from '@/components';
import { NUMBER_LENGTH, typedNumber } from '@/features/activation/identity/form';
import { isAndroid } from '@/libraries';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';
import { formatTimes } from '@/utils/durations';
import { Validator } from '@/utils/Validator';
import { PATIENCE } from '../unregistration/steps';
import { useUnregistration } from '../unregistration/useUnregistration';
import { CardDropdownReason } from '../views/CardDropdownReason';
import { REreveProcessing } from '../views/REreveProcessing';
import { RereveWebView } from '../views/RereveWebView';

const SHORTEST_REASON = 5;
const LONGEST_REASON = 250;

export function IdentityUnRegistration() {
  const name = useAppSelector(state => state.profile.name);
  const reasons = useAppSelector(state => state.rereve.reason) ?? [];
  const termsAddress = useAppSelector(state => state.rereve.tnc);
  const { isProcessing, deadline, submit, giveUp } = useUnregistration();
  const [nik, setNik] = useState('');
  const [reason, setReason] = useState('');
  const [choice, setChoice] = useState<{ text: string; isOwnWords: boolean }>();
  const [terms, setTerms] = useState({ isOpen: false, isApproved: false });
  const canSend = nik.length === NUMBER_LENGTH && reason.length >= SHORTEST_REASON && reason.length <= LONGEST_REASON;

  function choose(text: string, index: number) {
    const isOwnWords = index === reasons.length - 1;
    setChoice({ text, isOwnWords });
    setReason(isOwnWords ? '' : text);
  }

  function openTerms() {
    Keyboard.dismiss();
    setTerms({ isOpen: true, isApproved: false });
  }

  const closeTerms = () => setTerms(before => ({ ...before, isOpen: false }));

  function unregister() {
    // The button acts a moment after its tap, and "cancel" may have come between.
    if (!terms.isOpen) return;
    closeTerms();
    submit({ nik, reason });
  }

  return (
    <>
      {isProcessing ? (
        <Processing deadline={deadline} onEnd={giveUp} />
      ) : (
        <KeyboardSafeView testID="screen-IdentityUnRegistration" style={styles.screen}>
          <NavBar title="navbar.unRegSim" onPressLeft={AppGoBack} />
          <FormPage buttons={<Button title="button.send" disabled={!canSend} onPress={openTerms} />}>
            <Text h2 role="heading" text="title.identityUnRegistration.title" params={{ name }} style={styles.title} />
            <Text color={Color.grey75} text="title.identityUnRegistration.caption" style={styles.caption} />
            <View style={styles.card}>
              <View style={styles.cardTitle}>
                <Image contentIcon source="kv-id-card" style={styles.icon} />
                <Text md bold text="title.identityUnRegistration.titleNIK" />
              </View>
              <FormInputText
                testID="Unreg-nik"
                label="form.label.nik"
                value={nik}
                validation={/^(\d{16})?$/.test(nik)}
                simpleNotes="text.beforeInputKTP"
                simpleNotesColor={Color.grey75}
                keyboardType="number-pad"
                autoComplete="off"
                rightIcon={isAndroid ? 'kv-scan' : ''}
                onPressIcon={() =>
                  AppRouteNavigate('SCANKTPIDENTITYUNREGISTRATION', { onChangeText: text => setNik(text) })
                }
                onChangeText={text => setNik(typedNumber(text))}
              />
            </View>
            <CardDropdownReason list={reasons} selectedValue={choice?.text ?? null} onPress={choose} />
            {choice?.isOwnWords && (
              <InputArea
                forceValidation
                translatePlaceholder
                name="UnregOwnReason"
                showLabel={false}
                numberOfLines={4}
                placeholder="title.identityUnRegistration.placeholderCurcol"
                value={reason}
                maxLength={LONGEST_REASON}
                validate={() => new Validator(reason).isReasonUnreg()}
                onChangeText={text => setReason(text)}
                styleContainer={styles.ownWords}
                style={styles.area}
              />
            )}
          </FormPage>
        </KeyboardSafeView>
      )}
      <RereveWebView
        dataUrl={termsAddress ?? ''}
        modalVisible={terms.isOpen}
        radioCheck={terms.isApproved}
        toggleRadioCheck={() => setTerms(before => ({ ...before, isApproved: !before.isApproved }))}
        onSubmitUnreg={unregister}
        onRequestCloseWebView={closeTerms}
      />
    </>
  );
}

function Processing({ deadline, onEnd }: { deadline?: number; onEnd: () => void }) {
  const seconds = useTimeLeft(deadline, onEnd);
  const { min, sec } = formatTimes(seconds * 1000);
  return <REreveProcessing timerString={seconds > 0 && seconds * 1000 <= PATIENCE ? `${min}:${sec}` : ''} />;
}

const { gutter } = METRICS;

const styles = sheet({
  screen: { backgroundColor: Theme.light },
  title: { marginTop: gutter.xs },
  caption: { marginTop: gutter.xs, lineHeight: moderateScale(20) },
  card: {
    gap: gutter.l,
    marginTop: gutter.m,
    marginBottom: gutter.s,
    padding: gutter.s,
    borderWidth: 1,
    borderRadius: gutter.s,
    borderColor: Color.grey25,
  },
  cardTitle: { flexDirection: 'row', alignItems: 'center', gap: gutter.xs },
  icon: { width: moderateScale(32), height: moderateScale(32) },
  ownWords: { marginTop: gutter.s },
  area: { borderRadius: gutter.s },
});
