/*
 * Draws a round button for the next or previous page, with one upward arrow turned to either side.
 */
import { moderateScale, sheet } from '@/components/theme';
import { Icon } from './Icon';
import { Pressable } from './Pressable';

export const pageButtonSize = moderateScale(22);

export function ArrowBtn({ type, onPress }: { type?: 'next' | 'back'; onPress?: () => void }) {
  // Anything but 'next', a missing type included, gives the button for the previous page.
  const isNext = type === 'next';
  return (
    <Pressable
      name={isNext ? 'NextPage' : 'PreviousPage'}
      spoken={isNext ? 'spoken.next' : 'spoken.previous'}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name="kv-arrow-up" size={moderateScale(20)} style={isNext ? styles.right : styles.left} />
    </Pressable>
  );
}

/**
 * The arrow points up, so 90 degrees turns it right and -90 turns it left.
 */
const styles = sheet({
  button: {
    width: pageButtonSize,
    height: pageButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pageButtonSize,
  },
  right: { transform: [{ rotate: '90deg' }] },
  left: { transform: [{ rotate: '-90deg' }] },
});
