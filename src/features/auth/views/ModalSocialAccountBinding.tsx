/*
 * Shows a sheet that invites the user to link a Google account, with a title that depends on where
 * it was opened from. Both the close button and the Google button take the same path: the sheet's
 * own onClose is awaited first, and only then does the action of the pressed button run.
 * Visibility is entirely the caller's, through isShowModal; nothing here hides the sheet by
 * itself.
 */
import {
  BottomSheet,
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  Pressable,
  ScrollView,
  sheet,
  Text,
  useOneAtATime,
} from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import type { SocmedBinding } from '@/store/slices/setting';
import { GOOGLE } from '@/utils/constants';

/**
 * Every prop is optional, so the sheet can be rendered before any binding is set: it is then
 * hidden, has the general title and its buttons have nothing to call.
 */
type Props = Partial<SocmedBinding> & { onClose?: () => unknown };

/**
 * Keyed by `content`. A value without an entry, the empty default included, falls back to the
 * general title, so a new origin works before it has a text of its own.
 */
const titles = new Map<string, TextKey>([
  ['requestsim', 'socialMediaBinding.requestSIM.title'],
  ['kelvospace', 'socialMediaBinding.kelvospace.title'],
  ['discover', 'socialMediaBinding.discover.title'],
  ['mixtape', 'socialMediaBinding.mixtape.title'],
]);

export function ModalSocialAccountBinding({
  content = '',
  isShowModal = false,
  onPress,
  onClose,
  onCloseModal,
}: Props) {
  const language = useLanguage();
  // One guard serves both buttons, because each goes through closeThen. A separate guard for each
  // would not relate a tap on one to a tap on the other.
  const oneAtATime = useOneAtATime();

  // Takes the action as a function so that it is not started before the closing is done. Passing
  // the result of a call instead would run it at once.
  const closeThen = (next: () => unknown) =>
    oneAtATime(async () => {
      // If onClose rejects, `next` is not reached. Without an onClose the await passes straight
      // on. The result of `next` itself is not awaited, so the guarded task ends without waiting
      // for work that it starts.
      await onClose?.();
      next();
    });

  return (
    <Overlay visible={isShowModal} animation="fade" testID="socialBinding">
      <BottomSheet>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Pressable
            accessibilityLabel={transformText('button.close', language)}
            onPress={() => closeThen(() => onCloseModal?.())}
            style={styles.close}
          >
            <Icon name="kv-close" size={moderateScale(24)} color={Color.grey100} />
          </Pressable>
          <Image source="img-socmed-binding" imgWidth={moderateScale(200)} style={styles.picture} />
          <Text lg bold center role="heading" text={titles.get(content) ?? 'socialMediaBinding.title'} />
          <Text center color={Color.grey75} text="socialMediaBinding.subtitle" style={styles.subtitle} />
          <Pressable
            onPress={() => closeThen(() => onPress?.(GOOGLE))}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Image source="img-auth-logo-google" style={styles.logo} />
            <Text md bold text="socialMediaBinding.button.google" />
          </Pressable>
        </ScrollView>
      </BottomSheet>
    </Overlay>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  content: { gap: gutter.xs, padding: moderateScale(20), paddingBottom: gutter.xxxs },
  close: { alignSelf: 'flex-end' },
  picture: { alignSelf: 'center', marginBottom: gutter.xs },
  subtitle: { lineHeight: moderateScale(20) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(12),
    height: moderateScale(56),
    marginTop: gutter.s,
    borderRadius: moderateScale(28),
    backgroundColor: Color.grey15,
    userSelect: 'none',
  },
  pressed: { opacity: 0.8 },
  logo: { width: moderateScale(28), height: moderateScale(28) },
});
