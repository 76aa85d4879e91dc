/*
 * Draws a coloured label in one of two shapes: a compact tag (isV2) or a flag with a notched end.
 * Several can stand in a row, where isFirst and isLast adjust the ends that meet.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, FONTS, moderateScale, sheet } from '@/components/theme';
import type { TextKey } from '@/languages/types';
import { RuntimeText, Text } from './Text';

export type RibbonProps = {
  colorRibbon?: string | null;
  isV2?: boolean;
  isFirst?: boolean;
  isLast?: boolean;
  titleColorRibbon?: string | null;
  triangleColor?: string;
  style?: StyleProp<ViewStyle>;
} & ({ translate?: false; titleRibbon?: string | null } | { translate: boolean; titleRibbon?: TextKey | '' });

/**
 * Counted in code points, not in UTF-16 units, so the cut never splits an emoji's surrogate pair.
 */
const COMPACT_TITLE_LENGTH = 20;

export function Ribbon(props: RibbonProps) {
  const { titleRibbon, colorRibbon, translate = false, isFirst, isLast, triangleColor = Color.white } = props;
  // Both the title and the colour are required; an empty string, null or undefined for either
  // draws nothing.
  if (!titleRibbon || !colorRibbon) return null;

  // The tag shows its title as given, without translation. Every tag but the first moves 6 scaled
  // units to the left, under which the rounded corner of its neighbour would otherwise leave a
  // gap.
  if (props.isV2) {
    return (
      <View
        style={[styles.tag, !isFirst && styles.overlapping, isLast && styles.last, { backgroundColor: colorRibbon }]}
      >
        <Text
          translate={false}
          bold
          numberOfLines={1}
          color={props.titleColorRibbon || 'white'}
          style={styles.tagTitle}
        >
          {[...titleRibbon].slice(0, COMPACT_TITLE_LENGTH).join('')}
        </Text>
      </View>
    );
  }

  // The flag's notch is a triangle in triangleColor laid over its right end, so that colour has to
  // match the background. Every flag but the first also gets a triangle in its own colour before
  // it.
  return (
    <>
      {!isFirst && <View style={[styles.triangle, styles.head, { borderRightColor: colorRibbon }]} />}
      <View style={[styles.flag, isFirst && styles.firstFlag, { backgroundColor: colorRibbon }, props.style]}>
        <RuntimeText translate={translate} color="white" style={styles.flagTitle}>
          {titleRibbon}
        </RuntimeText>
        <View style={[styles.triangle, styles.notch, { borderRightColor: triangleColor }]} />
      </View>
    </>
  );
}

/**
 * The triangles depend on this height: their top and bottom borders are half of it each, so they
 * meet in the middle and the coloured right border tapers to a point on the left.
 */
const FLAG_HEIGHT = moderateScale(20);

const styles = sheet({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: moderateScale(21),
    borderBottomLeftRadius: moderateScale(8),
    paddingLeft: moderateScale(8),
    paddingRight: moderateScale(12),
  },
  overlapping: { marginLeft: -moderateScale(6) },
  last: { paddingRight: moderateScale(8) },
  tagTitle: { fontSize: FONTS.size.XXXS, lineHeight: moderateScale(13) },
  flag: {
    justifyContent: 'center',
    height: FLAG_HEIGHT,
    paddingLeft: moderateScale(8),
    paddingRight: moderateScale(16),
  },
  firstFlag: { paddingLeft: moderateScale(16) },
  flagTitle: { fontSize: moderateScale(12) },
  triangle: {
    width: FLAG_HEIGHT,
    height: FLAG_HEIGHT,
    borderTopWidth: FLAG_HEIGHT / 2,
    borderBottomWidth: FLAG_HEIGHT / 2,
    borderRightWidth: moderateScale(8),
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  head: { marginLeft: -FLAG_HEIGHT },
  notch: { position: 'absolute', right: -1, bottom: 0 },
});
