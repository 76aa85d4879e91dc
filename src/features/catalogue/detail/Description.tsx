/*
 * Renders markup and, when it is too tall, cuts it to a few lines with a toggle under a fade. The
 * text reports its natural height on layout, and that height decides whether it is expandable; the
 * expanded state then decides whether it is clipped. Until the first layout the height is 0, so
 * the text starts out unclipped and without a toggle.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { LayoutAnimation, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  Color,
  FONTS,
  Html,
  HTMLImage,
  Icon,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  type CustomRendererProps,
  type TagStyles,
  type TBlock,
} from '@/components';
import { isIos, useReducedMotion } from '@/libraries';
import { safeOpenBrowser } from '@/utils/webPages';

type Props = {
  /** Markup. */
  children?: string | null;
  isWhite?: boolean;
  minLines?: number;
  bottomSpace?: number;
  bottomSpaceReadMore?: number;
  isWithoutExpandable?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  onPressCollapse?: () => unknown;
  setVisibleButton?: (isExpanded: boolean) => unknown;
};

const { gutter } = METRICS;
/**
 * One line of body text. The collapsed height and the overlap of the fade are both multiples of
 * it, so it must stay equal to the line height of the markup.
 */
const LINE = moderateScale(20);

const heading = (fontSize: number) => ({ fontSize, lineHeight: 26, marginTop: 0, marginBottom: moderateScale(12) });
/**
 * Lists get their own line height per platform: the body's on iOS, a larger one elsewhere.
 */
const listText = { fontFamily: FONTS.type.medium, lineHeight: isIos ? LINE : moderateScale(26) };
const list = { ...listText, marginLeft: -gutter.xs };
const upright = { fontFamily: FONTS.type.regular };

const tags: TagStyles = {
  p: { lineHeight: LINE, marginTop: 0 },
  h2: heading(FONTS.size.XL),
  h3: { ...heading(FONTS.size.L), color: Color.black },
  h4: heading(FONTS.size.M),
  figcaption: { lineHeight: 17, marginTop: gutter.xxs, marginBottom: moderateScale(26), opacity: 0.5 },
  ol: list,
  ul: list,
  li: listText,
};
/**
 * Text with these classes is set in the regular font family.
 */
const classes: TagStyles = { italic: upright, 'bold-italic': upright };

function Picture({ tnode }: CustomRendererProps<TBlock>) {
  return <HTMLImage uri={tnode.attributes.src} alt={tnode.attributes.alt} />;
}

function Markup({ html }: { html?: string | null }) {
  return (
    <Html
      html={html}
      baseStyle={styles.text}
      tagsStyles={tags}
      classesStyles={classes}
      renderers={{ img: Picture }}
      onLinkPress={safeOpenBrowser}
    />
  );
}

export function Description({ children, minLines = 6, bottomSpace = 96, bottomSpaceReadMore = 16, ...props }: Props) {
  const isStill = useReducedMotion();
  const [textHeight, setTextHeight] = useState(0);
  const [isExpanded, setExpanded] = useState(false);
  // The fade derives its pale end by replacing "1)" with "0.05)" in this string. A colour that
  // lacks that ending would stay opaque at both ends.
  const ground = props.isWhite ? Color.white : Color.grey15;
  // The extra quarter line lets the next line peek out as a hint of more. With the default of 6
  // lines this is 6.25 lines, or 125 when a line is 20.
  const collapsedHeight = LINE * (minLines + 0.25);
  // Does not depend on the expanded state, so the toggle remains available for collapsing. Text
  // exactly as tall as the limit needs no toggle.
  const isExpandable = textHeight > collapsedHeight && !props.isWithoutExpandable;
  const isClipped = isExpandable && !isExpanded;

  function toggle() {
    // Must be configured before the state changes, since it animates the next layout only. It is
    // skipped when the user asks for reduced motion.
    if (!isStill) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    if (isExpanded) props.onPressCollapse?.();
    // Receives the state being entered: true when the text is about to expand. onPressCollapse
    // above runs on collapsing only.
    props.setVisibleButton?.(!isExpanded);
    setExpanded(!isExpanded);
  }

  // `bottomSpace` counts only for expandable text; shorter text gets 24 whatever the caller
  // passed.
  const paddingBottom = moderateScale(isExpandable ? bottomSpace : 24);
  return (
    <View style={[styles.block, { backgroundColor: ground, paddingBottom }, props.wrapperStyle]}>
      <View style={[styles.window, isClipped && { height: collapsedHeight }]}>
        <View
          testID="DescriptionText"
          onLayout={event => setTextHeight(event.nativeEvent.layout.height)}
          style={isClipped && styles.unbounded}
        >
          <Markup html={children} />
        </View>
      </View>
      {isExpandable && (
        <LinearGradient
          colors={[ground.replace('1)', '0.05)'), ground]}
          locations={[0, 0.35]}
          style={isClipped && styles.overText}
        >
          <Pressable
            testID="DescriptionToggle"
            aria-expanded={isExpanded}
            onPress={toggle}
            style={[styles.toggle, isClipped && styles.tall, { paddingBottom: moderateScale(bottomSpaceReadMore) }]}
          >
            <Text bold color={Color.skyBlue125} text={isExpanded ? 'button.collapse' : 'button.showMore'} />
            <Icon name={isExpanded ? 'kv-arrow-up' : 'kv-arrow-down'} color={Color.skyBlue125} />
          </Pressable>
        </LinearGradient>
      )}
    </View>
  );
}

const styles = sheet({
  block: { paddingTop: gutter.s },
  window: { marginHorizontal: gutter.m, overflow: 'hidden' },
  // In the flow a phone would measure the text no higher than its window.
  unbounded: { position: 'absolute', top: 0, left: 0, right: 0 },
  text: { fontSize: FONTS.size.XS, lineHeight: LINE, color: Color.grey100 },
  overText: { marginTop: -LINE },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: gutter.xxxs,
    minHeight: moderateScale(40),
    paddingTop: gutter.s,
  },
  tall: { minHeight: moderateScale(56), paddingTop: LINE + gutter.xxxs },
});
