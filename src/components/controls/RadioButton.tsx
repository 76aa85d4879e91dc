/*
 * Draws the round mark of a choice, as a filled circle with a tick (isChecklist) or as a ring with
 * a dot. It holds no state and handles no press; isSelected alone decides what shows. With
 * isShadow the same circle is drawn through InnerShadow, which also receives the edge flags.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { FONTS, moderateScale, sheet, Theme } from '@/components/theme';
import type { Edge } from './EdgeShadows';
import { Icon } from './Icon';
import { InnerShadow } from './InnerShadow';
import { useSpokenByRow } from './spokenName';

interface Props extends Partial<Record<Edge, boolean>> {
  isSelected?: boolean;
  isChecklist?: boolean;
  grey?: boolean;
  style?: StyleProp<ViewStyle>;
  styleSelect?: StyleProp<ViewStyle>;
  isShadow?: boolean;
  shadowStyle?: StyleProp<ViewStyle>;
}

/** A mark only: the row around it takes the press. */
export function RadioButton({
  isSelected = false,
  isChecklist = true,
  grey = false,
  style,
  styleSelect,
  isShadow = false,
  bottom = false,
  ...shadow
}: Props) {
  // When this is true the mark is hidden from screen readers, so that the choice is not announced
  // a second time.
  const isQuiet = useSpokenByRow(isSelected);
  // Only the tick variant fills its circle, since the tick is light and needs the primary colour
  // behind it. The later styles win, so filled covers grey, and the caller's style covers both.
  const isFilled = isChecklist && isSelected;
  const circle = [styles.circle, grey && styles.grey, isFilled && styles.filled, style];
  const spoken = { role: 'radio', 'aria-checked': isSelected, 'aria-hidden': isQuiet } as const;
  const mark = isChecklist ? (
    <Icon name="kv-check" size={FONTS.size.XXS} color={Theme.light} />
  ) : (
    <View style={[styles.dot, styleSelect]} />
  );

  return isShadow ? (
    <InnerShadow
      {...shadow}
      bottom={bottom}
      containerStyle={circle}
      containerProps={spoken}
      shadowRadius={moderateScale(2)}
      shadowOpacity={0.2}
      elevation={moderateScale(3)}
    >
      {isSelected && mark}
    </InnerShadow>
  ) : (
    <View {...spoken} style={circle}>
      {isSelected && mark}
    </View>
  );
}

const styles = sheet({
  circle: {
    width: moderateScale(25),
    height: moderateScale(25),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: moderateScale(1),
    borderRadius: moderateScale(12.5),
    borderColor: Theme.grey('25'),
    backgroundColor: Theme.light,
  },
  grey: { backgroundColor: Theme.grey('25') },
  filled: { borderColor: Theme.primary(), backgroundColor: Theme.primary() },
  dot: {
    width: moderateScale(18),
    height: moderateScale(18),
    borderRadius: moderateScale(9),
    backgroundColor: Theme.primary(),
  },
});
