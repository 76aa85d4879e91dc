/*
 * Shows a bottom sheet with reasons to tick, a button to send them and one to put it off. The
 * outer component keeps visible and onRequestClose for the overlay and passes the rest to Reasons.
 * No selection is stored here: a press reports an id through onPressAdd, and the tick changes only
 * when the parent passes a new idSelecteds.
 */
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  Pressable,
  RadioButton,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import type { FaqRatingReasons } from '@/store/slices/faq';

type ReasonId = string | number;

/**
 * Partial makes the texts, picture and list optional, which is why Reasons has a fallback for
 * each.
 */
type Props = Partial<FaqRatingReasons> & {
  visible?: boolean;
  idSelecteds?: readonly ReasonId[];
  onPress?: () => unknown;
  onPressAdd?: (id: ReasonId) => unknown;
  onPressLater?: () => unknown;
  onRequestClose?: () => unknown;
};

/** Asks what was wrong with an answer. Several reasons may be ticked. */
export function ModalFaqRatingReason({ visible = false, onRequestClose, ...content }: Props) {
  return (
    <Overlay
      visible={visible}
      placement="bottom"
      animation="fade"
      label={content.title}
      onRequestClose={onRequestClose}
    >
      <Reasons {...content} />
    </Overlay>
  );
}

function Reasons({ title = '', note = '', image = '', lists, idSelecteds = [], ...on }: Props) {
  // includes compares strictly, so 3 is not found among ['3']; the parent must keep ids in the
  // type it receives. Sending stays disabled until one is ticked.
  return (
    <BottomSheet testID="RatingReasons" style={styles.sheet}>
      {!!image && <Image source={{ uri: image }} resizeMode="contain" style={styles.picture} />}
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" translate={false} h3 bold>
          {title}
        </Text>
        <Text translate={false} bold>
          {note}
        </Text>
        {(lists || []).map(({ id, name }) => (
          <Pressable
            key={id}
            name={`Reason${id}`}
            hitSlop={0}
            onPress={() => on.onPressAdd?.(id)}
            style={styles.reason}
          >
            <RadioButton isSelected={idSelecteds.includes(id)} />
            <Text translate={false} style={styles.name}>
              {name}
            </Text>
          </Pressable>
        ))}
        <View style={styles.buttons}>
          <Button
            small
            name="SendReasons"
            title="button.okeReady"
            disabled={idSelecteds.length === 0}
            onPress={() => on.onPress?.()}
          />
          <Button small transparent name="ReasonsLater" title="button.later5" onPress={() => on.onPressLater?.()} />
        </View>
      </ScrollView>
    </BottomSheet>
  );
}

const { xs, s, m } = METRICS.gutter;

/**
 * The content leaves a quarter of the width free for the picture in the corner: on a sheet and
 * screen 400 wide, 300 for the content and 100 for the picture.
 */
const styles = sheet({
  sheet: { minHeight: 0.4 * METRICS.screen.height },
  content: { width: '75%', gap: xs, paddingTop: m, paddingLeft: m },
  reason: { flexDirection: 'row', alignItems: 'center', gap: xs, minHeight: 44 },
  name: { flex: 1, lineHeight: moderateScale(20) },
  buttons: { gap: xs, marginTop: s },
  picture: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 0.25 * METRICS.screen.width,
    height: 0.4 * METRICS.screen.width,
  },
});
