/*
 * Draws a row card that can be pressed: a picture block on the left, three lines of text, and an
 * icon at the end. `CardComponent` hands its whole set of props to `PictureBlock`, unless
 * `customImage` takes that place. The states work apart from each other: `isPendingRedeem` and
 * `isEmpty` disable the press, while `isUsed` only changes how the card looks.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  RuntimeText,
  sheet,
  type PictureSource,
} from '@/components';
import { isAndroid } from '@/libraries';
import { SoldOutRibbon } from './SoldOutRibbon';

/**
 * Null is allowed because spreading null into a line adds nothing.
 */
type LineProps = ComponentProps<typeof RuntimeText> | null;

interface Props {
  name?: string;
  image?: PictureSource;
  imageProps?: Pick<ComponentProps<typeof Image>, 'resizeMode' | 'contentPosition' | 'onError'>;
  customImage?: ReactNode;
  topText?: string | null;
  /**
   * Left out, it counts as false, and the text is shown as it stands. The flags of the other two
   * lines work the same way.
   */
  topTextTranslate?: boolean;
  /**
   * Spread after the card's own settings, so a colour, a line limit or even a text given here wins
   * over them.
   */
  topTextProps?: LineProps;
  title?: string | null;
  titleTranslate?: boolean;
  titleProps?: LineProps;
  bottomText?: string | null;
  bottomTextTranslate?: boolean;
  bottomTextProps?: LineProps;
  arrow?: boolean;
  /**
   * Takes precedence over `arrow`, and is shown even where `arrow` is false.
   */
  customIcon?: ReactNode;
  isUsed?: boolean;
  /** Out of stock. */
  isEmpty?: boolean;
  isPendingRedeem?: boolean;
  onPress?: () => unknown;
  wrapperStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

export function CardComponent(props: Props) {
  const { isUsed, arrow = true, customIcon } = props;
  // With `arrow` false and no custom icon this is false, and the wrapper with its right margin is
  // left out as well.
  const icon = customIcon || (arrow && <Icon name="kv-arrow-right" size={moderateScale(24)} />);

  return (
    <Pressable
      name={props.name}
      disabled={props.isPendingRedeem || props.isEmpty}
      onPress={() => props.onPress?.()}
      style={[styles.card, props.wrapperStyle]}
    >
      {props.customImage || <PictureBlock {...props} />}
      <View style={[styles.words, props.contentStyle]}>
        <RuntimeText
          caption
          lg
          numberOfLines={1}
          color={isUsed ? Color.grey50 : Color.grey100}
          translate={!!props.topTextTranslate}
          text={props.topText}
          {...props.topTextProps}
        />
        <RuntimeText
          p
          bold
          numberOfLines={1}
          color={isUsed ? Color.grey75 : Color.grey100}
          translate={!!props.titleTranslate}
          text={props.title}
          {...props.titleProps}
        />
        <RuntimeText
          caption
          sm
          color={Color.grey75}
          translate={!!props.bottomTextTranslate}
          text={props.bottomText}
          {...props.bottomTextProps}
        />
      </View>
      {!!icon && <View style={styles.icon}>{icon}</View>}
    </Pressable>
  );
}

/**
 * Used outranks sold out: a voucher that is both gets the veil, but neither the grey picture nor
 * the ribbon.
 */
function PictureBlock({ image, imageProps, isUsed, isEmpty }: Props) {
  // The empty block keeps its width, so the texts start at the same place with or without a
  // picture.
  if (!image) return <View style={styles.block} />;

  const isSoldOut = isEmpty && !isUsed;
  return (
    <View style={styles.block}>
      <Image source={image} grayscale={isSoldOut} style={styles.picture} {...imageProps} />
      {isUsed && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
      {isSoldOut && <SoldOutRibbon />}
    </View>
  );
}

const RADIUS = moderateScale(10);
/**
 * Shared by the block and the picture, so that the picture fills the block exactly.
 */
const blockSize = { width: moderateScale(80), height: moderateScale(85) };

const styles = sheet({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: RADIUS,
    backgroundColor: Color.white,
    // iOS would clip the shadow as well.
    overflow: isAndroid ? 'hidden' : 'visible',
    ...METRICS.dynamicShadow(3),
  },
  block: {
    ...blockSize,
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderBottomLeftRadius: RADIUS,
    backgroundColor: Color.grey25,
  },
  picture: blockSize,
  veil: { backgroundColor: Color.transparentGrey75 },
  words: { flex: 1, gap: 3, paddingHorizontal: moderateScale(12), paddingVertical: METRICS.gutter.xs },
  icon: { marginRight: moderateScale(12) },
});
