import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Button,
  Color,
  FormInputText,
  Image,
  InputArea,
  Loaded,
  METRICS,
  NavigationContainer,
  PageFooter,
  ScrollView,
  sheet,
  showPopup,
  Text,
  Theme,
  useLoad,
  useScreenCalls,
} from '@/components';
import { AppRouteReplace } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { FeedbackCategory } from '@/store/slices/feedback';
import { inSilence } from '@/store/visits';
import { getFeedbackCategory, postFeedback } from '../feedback/actions';
import { feedbackToSend, isEmailAddress, maySend, orEarlierTry } from '../feedback/form';
import { CardDropdownFeedback } from '../views/CardDropdownFeedback';

const categoryPopup = {
  type: 'unknown',
  title: 'popup.title.pleaseInputFeedbackCategory',
  desc: 'popup.desc.pleaseInputFeedbackCategory',
} as const;

export function Feedback() {
  const dispatch = useAppDispatch();
  const phone = useAppSelector(state => state.profile.phone);
  const knownEmail = useAppSelector(state => state.profile.email);
  const categories = useAppSelector(state => state.feedback.category);
  const [form, setForm] = useState({ email: knownEmail ?? '', feedback: '' });
  const [isEmailValid, setEmailValid] = useState(true);
  const [category, setCategory] = useState<FeedbackCategory | null>(null);
  const tried = useRef<ReturnType<typeof feedbackToSend>>(undefined);
  const { commit } = useScreenCalls();
  const load = useLoad(inSilence(getFeedbackCategory()), { hasContent: categories.length > 0 });

  function change(text: string, field: 'email' | 'feedback') {
    setForm(known => ({ ...known, [field]: text }));
    if (field === 'email') setEmailValid(true);
  }

  function submit() {
    const isValid = isEmailAddress(form.email);
    setEmailValid(isValid);
    if (!isValid) return;
    if (!category) return dispatch(showPopup(categoryPopup));
    tried.current = orEarlierTry(feedbackToSend({ ...form, phone, category }), tried.current);
    commit(postFeedback({ body: tried.current }), {
      onDone() {
        Analytic.SuccessFeedback();
        AppRouteReplace('FEEDBACKCONFIRMATION');
      },
    });
  }

  return (
    <View testID="screen-Feedback" style={styles.page}>
      <NavigationContainer title="navbar.feedback">
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.heading}>
            <View style={styles.words}>
              <Text h3 bold role="heading" text="feedback.title" />
              <Text color={Color.grey75} text="feedback.desc" />
            </View>
            <Image source="feedback" resizeMode="contain" style={styles.picture} />
          </View>
          <View style={styles.field}>
            <FormInputText
              bold
              type="email"
              testID="FeedbackEmail"
              label="form.label.email"
              keyboardType="email-address"
              autoCapitalize="none"
              autoCorrect={false}
              value={form.email}
              validation={isEmailValid}
              simpleNotes={isEmailValid ? '' : 'form.notes.emailFormat'}
              simpleNotesColor={Color.red}
              onChangeText={change}
            />
            <Text caption md color={Color.grey75} text="form.label.emailInput" />
          </View>
          <Loaded load={load}>
            <CardDropdownFeedback list={categories} selectedValue={category} onPress={setCategory} />
          </Loaded>
          <InputArea
            type="feedback"
            name="FeedbackText"
            label="feedback.form.label"
            translatePlaceholder
            placeholder="feedback.form.placeholder"
            numberOfLines={6}
            value={form.feedback}
            onChangeText={change}
          />
        </ScrollView>
        <PageFooter margin={m}>
          <Button name="SendFeedback" title="button.send" disabled={!maySend(form) || !isEmailValid} onPress={submit} />
        </PageFooter>
      </NavigationContainer>
    </View>
  );
}

const { xxs, xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  content: { gap: m, paddingHorizontal: m, paddingVertical: s },
  heading: { flexDirection: 'row', alignItems: 'center', gap: s },
  words: { flex: 1, gap: xs },
  picture: { width: METRICS.window.width * 0.3, aspectRatio: 1 },
  field: { gap: xxs, paddingTop: s },
});
