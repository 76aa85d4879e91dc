/*
 * Lays out one row of a menu: a picture or icon, then words that wrap within the free width, then
 * whatever `end` holds. The same content goes into a plain `View` or into a `Pressable`, so both
 * kinds of row share one layout.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Image } from '../controls/Image';
import { Pressable } from '../controls/Pressable';
import { Color, METRICS, moderateScale, sheet } from '../theme';
import type { ContentIconKey } from '../theme/contentIcons';
import type { PictureKey } from '../theme/pictures';

type Props = {
  testID?: string;
  icon?: ContentIconKey;
  /** In place of an icon. */
  picture?: PictureKey;
  iconSize?: number;
  isUnderline?: boolean;
  onPress?: () => unknown;
  /** Stands at the right edge. */
  end: ReactNode;
  children: ReactNode;
};

/** The ground of every row in a menu. Without `onPress` it takes no touch, so a toggle in it stands alone. */
export function MenuRow({ testID, icon, picture, iconSize = 32, isUnderline, onPress, end, children }: Props) {
  // One scaled number serves as width and height, which keeps the picture's box square.
  const side = moderateScale(iconSize);
  // `picture` wins when both are given: `contentIcon` turns false and `picture ?? icon` yields the
  // picture.
  const content = (
    <>
      <Image contentIcon={!picture} source={picture ?? icon} style={{ width: side, height: side }} />
      <View style={styles.words}>{children}</View>
      {end}
    </>
  );
  const row = [styles.row, isUnderline && styles.underlined];
  if (!onPress) {
    return (
      <View testID={testID} style={row}>
        {content}
      </View>
    );
  }
  // The arrow function drops the press event, so a handler with optional parameters is not handed
  // one by accident.
  return (
    <Pressable
      testID={testID}
      hitSlop={0}
      onPress={() => onPress()}
      style={({ pressed }) => [row, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    minHeight: moderateScale(56),
    paddingVertical: xs,
    paddingHorizontal: s,
    userSelect: 'none',
  },
  underlined: { borderBottomWidth: 1, borderBottomColor: Color.grey15 },
  pressed: { backgroundColor: Color.grey15 },
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: xs },
});
