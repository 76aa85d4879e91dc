/*
 * Draws a general reward row: a picture on the left, three text lines in the middle and an arrow
 * or custom icon on the right. The lines share one naming scheme, so a single helper gathers the
 * text, translate flag and extra props of each. Callers can replace the picture and the icon or
 * restyle the wrapper, and the press is blocked while a redemption is pending.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View, type ImageResizeMode, type StyleProp, type ViewStyle } from 'react-native';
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
import { doNothing } from '@/store/shapes';

type Line = 'topText' | 'title' | 'bottomText';
type LineProps = Pick<ComponentProps<typeof RuntimeText>, 'translate' | 'params' | 'color' | 'numberOfLines' | 'bold'>;

/**
 * The template keys give each line three optional props: for `title` they are `title`,
 * `titleTranslate` and `titleProps`. A new member of `Line` gets its props typed this way, but
 * still has to be rendered below.
 */
type Props = Partial<
  Record<Line, string | null> & Record<`${Line}Translate`, boolean> & Record<`${Line}Props`, LineProps>
> & {
  image?: PictureSource;
  customImage?: ReactNode;
  imageProps?: { resizeMode?: ImageResizeMode };
  isUsed?: boolean;
  isPendingRedeem?: boolean;
  arrow?: boolean;
  customIcon?: ReactNode;
  onPress?: () => unknown;
  borderRadius?: number;
  name?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

export function CardItemReward(props: Props) {
  const { image, arrow = true, borderRadius = 10 } = props;
  // Text is taken literally unless its translate flag is set. The line's own props are spread
  // last, so a `translate` in `titleProps` overrides `titleTranslate`, and a `numberOfLines` of 2
  // replaces the default of 1.
  const line = (name: Line) => ({
    text: props[name],
    translate: !!props[`${name}Translate`],
    ...props[`${name}Props`],
  });

  // `??` replaces only null and undefined, so passing false as `customImage` or `customIcon`
  // removes that part altogether. The radius is repeated on the picture block because the card
  // itself does not clip its children.
  return (
    <Pressable
      name={props.name}
      disabled={props.isPendingRedeem}
      onPress={() => props.onPress?.()}
      style={({ pressed }) => [styles.card, { borderRadius }, props.wrapperStyle, pressed && styles.pressed]}
    >
      {props.customImage ?? (
        <View style={[styles.block, { borderTopLeftRadius: borderRadius, borderBottomLeftRadius: borderRadius }]}>
          {!!image && (
            // A picture that fails leaves the grey ground, not the general fallback.
            <Image
              source={image}
              grayscale={props.isUsed}
              onError={doNothing}
              style={styles.picture}
              {...props.imageProps}
            />
          )}
        </View>
      )}
      <View style={[styles.lines, props.contentStyle]}>
        <RuntimeText caption sm numberOfLines={1} {...line('topText')} />
        <RuntimeText caption lg bold numberOfLines={1} {...line('title')} />
        <RuntimeText caption sm color={Color.grey75} {...line('bottomText')} />
      </View>
      {props.customIcon ?? (arrow && <Icon name="kv-arrow-right" size={24} style={styles.arrow} />)}
    </Pressable>
  );
}

const { xxxs, xs, s } = METRICS.gutter;

const styles = sheet({
  card: { flexDirection: 'row', alignItems: 'center', backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
  pressed: { opacity: 0.8 },
  block: { width: moderateScale(123), height: moderateScale(80), overflow: 'hidden', backgroundColor: Color.grey25 },
  picture: { width: '100%', height: '100%' },
  lines: { flex: 1, gap: xxxs, paddingLeft: s, paddingRight: xs },
  arrow: { marginRight: xs },
});
