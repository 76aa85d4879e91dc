/*
 * Shows a greeting in a bottom sheet, with an optional picture and an optional button. The texts
 * arrive ready to read and are not translated. Whether there is a button decides how the greeting
 * can be left.
 */
import {
  BottomSheet,
  Button,
  Color,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  ScrollView,
  sheet,
  Text,
  width,
} from '@/components';
import type { CelebrationPopup } from '@/store/slices/rating';

/**
 * Every field of the popup may be absent, and visible then defaults to false.
 */
type Props = Partial<CelebrationPopup> & {
  onPress?: () => unknown;
  /** The way out of a greeting that has no button. */
  onClose?: () => unknown;
};

export function PopupBirthday({ visible = false, image, title, desc, button, onPress, onClose }: Props) {
  // With a button, the backdrop and the close request do nothing and the button is the only way
  // on. An empty button text counts as no button, here and where the button is drawn, so the two
  // conditions must stay alike.
  const dismiss = button ? undefined : onClose;
  // The overlay's label takes undefined but not null, hence the conversion of the title.
  return (
    <Overlay
      visible={visible}
      placement="bottom"
      animation="fade"
      backdropColor={Color.darkTransparent75}
      label={title ?? undefined}
      testID="PopupBirthday"
      backdropTestID="PopupBirthdayBackdrop"
      onRequestClose={dismiss}
      onBackdropPress={dismiss}
    >
      <BottomSheet>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          {!!image && <Image source={{ uri: image }} resizeMode="contain" style={styles.picture} />}
          <Text translate={false} h3 center role="heading">
            {title}
          </Text>
          <Text translate={false} center color={Color.grey75} style={styles.desc}>
            {desc}
          </Text>
        </ScrollView>
        {!!button && (
          <Button
            translate={false}
            name="BirthdayBtn"
            title={button}
            onPress={() => onPress?.()}
            style={styles.button}
          />
        )}
      </BottomSheet>
    </Overlay>
  );
}

const { xs, s, m } = METRICS.gutter;

/**
 * The button stands outside the scrolling content and so needs side margins of its own.
 */
const styles = sheet({
  content: { gap: xs, paddingTop: m, paddingBottom: s, paddingHorizontal: m },
  picture: { alignSelf: 'center', width: width / 2, height: width / 2 },
  desc: { lineHeight: moderateScale(21) },
  button: { marginHorizontal: m },
});
