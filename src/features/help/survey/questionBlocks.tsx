/*
 * Draws the three kinds of survey question: a rating scale, a list of reasons and a free text. The
 * blocks take the answers from their props and report each press or keystroke through onAnswer, so
 * the owner decides what an answer changes. The text of the chosen rating links two of them: it
 * stands below the scale and is woven into the title of the reasons. Only the free text keeps a
 * copy of its own.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Color, InputArea, METRICS, moderateScale, Pressable, sheet, Text, type Style } from '@/components';
import type { Language } from '@/languages/types';
import { TNPS_FREE_TEXT, TNPS_MULTIPLE_CHOICE, TNPS_RATING_SCALE } from '@/utils/constants/content';
import type { Answers, GivenAnswer, Question } from './answers';

/**
 * The arguments of onAnswer form a tagged tuple, so the type given first fixes whether an option
 * or a text must follow.
 */
export type BlockProps = {
  question: Question;
  answers: Answers;
  lang: Language;
  onAnswer: (...given: GivenAnswer) => void;
};

/**
 * Marks the spot in a title where the text of the chosen rating goes.
 */
const RATING_PLACEHOLDER = '{rating_answer_text}';

type ChoiceProps = { label: string; isChosen: boolean; onPress: () => void; style: Style };

/**
 * One radio button, used for both ratings and reasons. The label is shown untranslated because it
 * already comes in the right language, and the chosen style stands last so that it overrides the
 * others.
 */
function Choice({ label, isChosen, onPress, style }: ChoiceProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={onPress}
      style={[styles.choice, style, isChosen && styles.chosen]}
    >
      <Text caption lg center bold={isChosen} translate={false} color={isChosen ? Color.skyBlue125 : Color.grey75}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * A chip is chosen by strict equality with the stored value, so 9 and '9' would differ. The line
 * below the scale stays empty until a rating has been picked, since a default rating brings no
 * text.
 */
export function RatingBlock({ question, answers, lang, onAnswer }: BlockProps) {
  return (
    <View style={styles.block}>
      <Text bold md role="heading" translate={false} style={styles.title}>
        {question.title[lang]}
      </Text>
      <View style={styles.scale}>
        <Text caption md color={Color.red} text="netPromotorScore.minRating" />
        <Text caption md color={Color.forestGreen125} text="netPromotorScore.maxRating" />
      </View>
      <View role="radiogroup" style={styles.scale}>
        {question.answers.map(option => (
          <Choice
            key={option.value}
            label={String(option.value)}
            isChosen={option.value === answers.rating_scale}
            onPress={() => onAnswer(TNPS_RATING_SCALE, option)}
            style={styles.chip}
          />
        ))}
      </View>
      <Text bold center translate={false} color={Color.skyBlue125}>
        {answers.text_rating_scale?.[lang]}
      </Text>
    </View>
  );
}

/**
 * Drawn as a radio group although the answer is a list: the block marks whatever values the list
 * contains and leaves replacing or clearing them to the owner.
 */
export function ReasonBlock({ question, answers, lang, onAnswer }: BlockProps) {
  // 'Why {rating_answer_text}?' splits into 'Why ' and '?', with the rating between them. Without
  // the marker, after is undefined, and the rating is appended behind a space instead.
  const [before, after] = question.title[lang].split(RATING_PLACEHOLDER);
  // Undefined before a rating is picked; the title then shows without one. An empty text in the
  // current language is drawn as a dash.
  const rating = answers.text_rating_scale;
  return (
    <View style={styles.block}>
      <View>
        <Text md translate={false} style={styles.title}>
          {before}
          {rating && (
            <Text bold md translate={false}>
              {`${after === undefined ? ' ' : ''}${rating[lang].toLowerCase() || '-'}`}
            </Text>
          )}
          {after}
        </Text>
        <Text caption md color={Color.grey75} text="netPromotorScore.multiple.desc" />
      </View>
      <View role="radiogroup" style={styles.pills}>
        {question.answers.map(option => (
          <Choice
            key={option.value}
            label={option.text[lang]}
            isChosen={answers.multiple_choice?.includes(option.value) ?? false}
            onPress={() => onAnswer(TNPS_MULTIPLE_CHOICE, option)}
            style={styles.pill}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The initial text is read once on mount, so a block that is mounted again continues from the
 * stored answer, while later changes of the prop do not reach the field.
 */
export function FreeTextBlock({ answers, onAnswer }: BlockProps) {
  // From outside an overlay the text would arrive a render late, and move the caret.
  const [text, setText] = useState(answers.free_text ?? '');
  return (
    <InputArea
      name="SurveyText"
      showLabel={false}
      translatePlaceholder
      placeholder="netPromotorScore.freetext"
      value={text}
      onChangeText={typed => {
        // The local copy feeds the field at once, and the owner receives the same text for
        // sending.
        setText(typed);
        onAnswer(TNPS_FREE_TEXT, typed);
      }}
      style={styles.field}
    />
  );
}

/**
 * Chips share the width of the row equally up to a limit and stay square, whereas pills take the
 * width of their label and wrap onto further rows.
 */
const styles = sheet({
  block: { gap: moderateScale(10) },
  title: { lineHeight: moderateScale(22) },
  scale: { flexDirection: 'row', justifyContent: 'space-between', gap: 2 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.gutter.xs },
  choice: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Color.grey25,
    borderRadius: moderateScale(24),
  },
  chosen: { borderColor: Color.skyBlue100, backgroundColor: Color.skyBlue25 },
  chip: { flex: 1, maxWidth: moderateScale(44), aspectRatio: 1 },
  pill: { maxWidth: '100%', paddingHorizontal: moderateScale(14), paddingVertical: moderateScale(9) },
  field: { height: moderateScale(100), borderRadius: moderateScale(12) },
});
