/*
 * Draws the card of one tour step: picture, title, counter, description and buttons. It decides
 * nothing about the tour; the step, the labels and the flags come in as props, and each press goes
 * to a handler given by the caller. The step's texts are shown without a lookup, so only missing
 * labels and the close button's name are translated here.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { CoachmarkChipButton } from '@/components/controls/CoachmarkChipButton';
import { Icon } from '@/components/controls/Icon';
import { Image } from '@/components/controls/Image';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { Color, METRICS, moderateScale, sheet } from '@/components/theme';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import { readStringParams } from '@/utils/texts';
import type { TourState } from './tourGuide';
import type { CoachmarkLabels, CoachmarkStep, TourParams } from './types';

/**
 * The tour's own fields are picked from `TourState`, so a change to their types there shows up
 * here.
 */
type Props = Pick<TourState, 'isFirstStep' | 'isLastStep' | 'totalStep' | 'labels' | 'paramsValue'> &
  Record<'onNext' | 'onPrev' | 'onFinish' | 'onClose', () => void> & {
    step: CoachmarkStep;
    order: number;
    style?: StyleProp<ViewStyle>;
  };

/**
 * Fills in the one parameter that the step names. With `paramsKey` 'maxKStamp', only that entry of
 * `params` is handed on; without a key or params the description stays as written.
 */
function descriptionOf({ description, configStep }: CoachmarkStep, params?: TourParams) {
  const key = configStep?.paramsKey;
  return params && key ? readStringParams({ [key]: params[key] }, description) : description;
}

export function Tooltip({ step, isFirstStep, isLastStep, ...props }: Props) {
  const language = useLanguage();
  // The tour's own label comes first. An empty one falls back like a missing one, so 'finish' is
  // then looked up as 'coachmark.labels.finish'.
  const label = (name: keyof CoachmarkLabels) =>
    props.labels?.[name] || transformText(`coachmark.labels.${name}`, language);
  // A size of 0 or below counts as missing. A given size is used as it is, while the default is
  // scaled.
  const side = step.imageSize && step.imageSize > 0 ? step.imageSize : moderateScale(64);

  // The forward button changes its job on the last step: it keeps its place but takes the finish
  // label and `onFinish`. When the step is both first and last, it is the only button in the row.
  return (
    <View testID="tooltip" style={[styles.card, props.style]}>
      <View style={styles.row}>
        {step.image && (
          <Image source={step.image} resizeMode="contain" imgWidth={side} imgHeight={side} style={styles.picture} />
        )}
        <View style={styles.words}>
          <View style={styles.row}>
            <Text translate={false} caption lg bold role="heading" testID="tootlipTitle" style={styles.title}>
              {step.title}
            </Text>
            <Text translate={false} caption sm bold testID="tootlipStep" style={styles.counter}>
              {`${props.order}/${props.totalStep}`}
            </Text>
          </View>
          <Text translate={false} caption md testID="stepDescription" style={styles.description}>
            {descriptionOf(step, props.paramsValue)}
          </Text>
        </View>
      </View>
      <View style={[styles.buttons, isFirstStep && styles.onlyForward]}>
        {!isFirstStep && <CoachmarkChipButton title={label('previous')} onPress={props.onPrev} />}
        <CoachmarkChipButton
          isActive
          title={label(isLastStep ? 'finish' : 'next')}
          onPress={isLastStep ? props.onFinish : props.onNext}
        />
      </View>
      <Pressable
        accessibilityLabel={transformText('button.close', language)}
        onPress={props.onClose}
        style={styles.close}
      >
        <Icon name="kv-close" size={moderateScale(10)} color={Color.grey100} />
      </Pressable>
    </View>
  );
}

const { gutter } = METRICS;
/**
 * Also gives the close button's offsets and radius: at 16 it hangs 8 out over the top and right
 * edges, centred on the card's corner, and is a full circle.
 */
const CLOSE = moderateScale(16);

/**
 * The title takes the free width and the counter does not shrink, so a long title cannot squeeze a
 * counter such as '2/3'. `space-between` would put a lone button at the start, hence
 * `onlyForward`.
 */
const styles = sheet({
  card: { padding: gutter.s, borderRadius: moderateScale(8), backgroundColor: Color.white },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  picture: { marginRight: gutter.xxs },
  words: { flex: 1 },
  title: { flex: 1, lineHeight: moderateScale(20), color: Color.grey100 },
  counter: { flexShrink: 0, marginLeft: gutter.xs, lineHeight: moderateScale(20), color: Color.grey75 },
  description: { lineHeight: moderateScale(16), color: Color.grey75 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: gutter.xs, marginTop: gutter.s },
  onlyForward: { justifyContent: 'flex-end' },
  close: {
    position: 'absolute',
    top: -CLOSE / 2,
    right: -CLOSE / 2,
    width: CLOSE,
    height: CLOSE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CLOSE / 2,
    backgroundColor: Color.white,
    ...METRICS.shadow,
  },
});
