/*
 * Supplies the buttons and text links of the order pages. Both wrap their action in a function, so
 * the press event is not handed on and a missing action does nothing.
 */
import { Button, Color, moderateScale, Pressable, sheet, Text, useDebouncedPress } from '@/components';
import type { TextKey } from '@/languages/types';
import type { Action } from './pageProps';

/**
 * Exported for `PaymentLoading`, whose placeholder bar must match the button that later takes its
 * place.
 */
export const BUTTON_HEIGHT = moderateScale(48);

type ButtonProps = { title: TextKey; onPress?: Action; look?: 'filled' | 'outlined' | 'white'; name?: string };

/** Lower than other buttons: up to three stand under a code that must stay in view. */
export function PageButton({ title, onPress, look = 'filled', name }: ButtonProps) {
  return (
    <Button
      name={name}
      title={title}
      white={look === 'white'}
      transparent={look === 'outlined'}
      onPress={() => onPress?.()}
      style={styles.button}
    />
  );
}

export function PageLink({
  title,
  onPress,
  color = Color.black,
}: {
  title: TextKey;
  onPress?: Action;
  color?: string;
}) {
  // Debounced here because a bare `Pressable` is used, so that a quick double tap does not start
  // the action twice.
  const press = useDebouncedPress(() => onPress?.());
  return (
    <Pressable role="link" onPress={press} style={styles.link}>
      <Text bold center underline color={color} text={title} />
    </Pressable>
  );
}

const styles = sheet({
  button: { height: BUTTON_HEIGHT },
  link: { alignSelf: 'center', paddingVertical: moderateScale(6) },
});
