/*
 * Shows hours, minutes and seconds as three coloured squares with colons between them. It runs no
 * timer: the parts come in as ready strings, and the display moves on when the caller renders it
 * with new ones. Screen readers get the whole as one label, such as "01:05:09".
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { Color, FONTS, moderateScale, sheet } from '@/components/theme';
import { Text } from './Text';

export type CountdownProps = {
  hours?: string;
  minutes?: string;
  seconds?: string;
  darkMode?: boolean;
  isRed?: boolean;
};

export function Countdown({ hours = '00', minutes = '00', seconds = '00', darkMode = true, isRed }: CountdownProps) {
  // The colons keep this colour even when isRed turns the squares red.
  const strong = darkMode ? Color.grey100 : Color.white;
  // White squares, which need dark digits, occur only when darkMode is false and isRed is not set.
  const digits = isRed || darkMode ? Color.white : Color.grey100;

  return (
    <View accessible role="timer" aria-label={`${hours}:${minutes}:${seconds}`} style={styles.row}>
      {[hours, minutes, seconds].map((part, place) => (
        <Fragment key={place}>
          {place > 0 && (
            <Text translate={false} bold color={strong} style={styles.colon}>
              :
            </Text>
          )}
          <View style={[styles.square, { backgroundColor: isRed ? Color.red : strong }]}>
            <Text translate={false} bold color={digits} style={styles.digits}>
              {part}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center' },
  square: {
    width: moderateScale(22),
    height: moderateScale(22),
    borderRadius: moderateScale(5),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  // Wider than the square, or a phone would break hundreds of hours into two lines.
  digits: { width: moderateScale(44), textAlign: 'center', fontSize: FONTS.size.XXS },
  colon: { marginHorizontal: moderateScale(5) },
});
