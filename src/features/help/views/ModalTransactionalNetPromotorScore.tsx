/*
 * Shows a survey in a bottom sheet and brings in its questions as the answers allow. blockOf picks
 * a block for each question from its type and the answers so far, and a block reports through
 * onAnswer to the parent. The answers are not stored here, so the next questions appear only when
 * the parent passes the new answers back.
 */
import {
  BottomSheet,
  Button,
  Color,
  FONTS,
  Icon,
  METRICS,
  moderateScale,
  Overlay,
  ScrollView,
  sheet,
} from '@/components';
import type { Language } from '@/languages/types';
import { TNPS_FREE_TEXT, TNPS_MULTIPLE_CHOICE, TNPS_RATING_SCALE } from '@/utils/constants/content';
import { maySend, type Answers, type GivenAnswer, type Question } from '../survey/answers';
import { FreeTextBlock, RatingBlock, ReasonBlock } from '../survey/questionBlocks';

type Props = {
  data?: Question[];
  lang?: Language;
  visible?: boolean;
  answers?: Answers;
  isDisable?: boolean;
  onPress?: () => void;
  onPressClose?: (isClosed: true) => void;
  onPressAnswersNPS?: (...given: GivenAnswer) => void;
};

/**
 * Gives undefined for a question that has to wait or has an unknown type, and nothing is drawn for
 * it.
 */
function blockOf({ type }: Question, questions: Question[], answers: Answers) {
  if (type === TNPS_RATING_SCALE) return RatingBlock;
  // The other questions wait for the rating, where there is one to give.
  const asksNoRating = !questions.some(question => question.type === TNPS_RATING_SCALE);
  // With a rating question and no answers, only the rating shows. The reasons need a non-empty
  // text_rating_scale.
  if (type === TNPS_MULTIPLE_CHOICE && (asksNoRating || answers.text_rating_scale)) return ReasonBlock;
  // Compared with undefined, so a rating of 0 also counts as given.
  if (type === TNPS_FREE_TEXT && (asksNoRating || answers.rating_scale !== undefined)) return FreeTextBlock;
}

export function ModalTransactionalNetPromotorScore(props: Props) {
  const { data = [], lang = 'id', visible = false, answers = {}, isDisable = false } = props;
  const onAnswer = (...given: GivenAnswer) => props.onPressAnswersNPS?.(...given);
  const close = () => props.onPressClose?.(true);
  // Without questions there is no overlay, even when visible is true.
  if (data.length === 0) return null;

  // With taps set to 'handled', a press on an answer works at once while the keyboard is open.
  return (
    <Overlay
      visible={visible}
      placement="bottom"
      animation="fade"
      backdropColor={Color.darkTransparent50}
      onRequestClose={close}
    >
      <BottomSheet testID="SurveySheet" style={styles.sheet}>
        <Icon
          objectId="CloseSurvey"
          name="kv-close"
          size={FONTS.size.L}
          color={Color.grey100}
          onPress={close}
          style={styles.close}
        />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.questions}>
          {data.map(question => {
            // The capital matters: JSX takes a lowercase name for a built-in element.
            const Block = blockOf(question, data, answers);
            return (
              Block && (
                <Block key={question.index} question={question} answers={answers} lang={lang} onAnswer={onAnswer} />
              )
            );
          })}
        </ScrollView>
        <Button
          name="SendSurvey"
          title="button.send"
          disabled={isDisable || !maySend(data, answers)}
          onPress={() => props.onPress?.()}
        />
      </BottomSheet>
    </Overlay>
  );
}

const styles = sheet({
  sheet: { paddingHorizontal: METRICS.gutter.s, paddingTop: METRICS.gutter.s },
  close: { alignSelf: 'flex-end' },
  questions: { gap: moderateScale(20), paddingTop: METRICS.gutter.xs, paddingBottom: moderateScale(20) },
});
