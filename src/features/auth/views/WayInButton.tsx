/*
 * Draws one sign-in button as a coloured or white pill, with a round logo at the left and a
 * centred label. A way that is switched off turns grey but can still be pressed; the caller gets
 * the whole `way`, with its isOn, and decides what happens.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { OfferedWay } from '../waysIn';

const HEIGHT = moderateScale(METRICS.isLow ? 48 : 52);
const LOGO = moderateScale(30);
const RING = 2;
/**
 * Leaves the logo as far from the left edge as from the top and bottom. With a height of 52 and a
 * logo of 30 this is 11 - 2 = 9, and the ring's padding of 2 makes up the rest.
 */
const INSET = (HEIGHT - LOGO) / 2 - RING;

export function WayInButton({ way, onPress }: { way: OfferedWay; onPress: (way: OfferedWay) => void }) {
  // Without a picture of its own for the off state the normal one is used, and `grayscale` takes
  // the colour out of it.
  const { source, isOn, label, picture, offPicture = picture, colour } = way;
  const ground = colour ? { backgroundColor: colour } : styles.white;
  const ink = colour ? Color.white : Color.black;

  return (
    <Pressable
      name={`btnlogin${source}`}
      accessibilityLabel={undefined}
      onPress={() => onPress(way)}
      style={({ pressed }) => [styles.pill, isOn ? ground : styles.off, pressed && styles.pressed]}
    >
      <View style={styles.ring}>
        <Image source={isOn ? picture : offPicture} grayscale={!isOn} style={styles.logo} />
      </View>
      <Text bold center color={isOn ? ink : Color.grey75} text={label} style={styles.label} />
    </Pressable>
  );
}

/**
 * The logo is positioned absolutely and takes no room, so the label needs the margin to clear it.
 * Equal margins on both sides keep the label in the middle of the pill.
 */
const styles = sheet({
  pill: { height: HEIGHT, justifyContent: 'center', borderRadius: HEIGHT / 2, userSelect: 'none' },
  white: { backgroundColor: Color.white, boxShadow: `inset 0 0 0 1px ${Color.grey25}` },
  off: { backgroundColor: Color.grey25 },
  pressed: { opacity: 0.8 },
  ring: { position: 'absolute', left: INSET, padding: RING, borderRadius: HEIGHT / 2, backgroundColor: Color.white },
  logo: { width: LOGO, height: LOGO },
  label: { marginHorizontal: HEIGHT - INSET / 2, fontSize: moderateScale(15) },
});
