import { Asset } from 'expo-asset';
import { Image as ExpoImage, type ImageContentFit, type ImageProps as ExpoImageProps } from 'expo-image';
import { createContext, useContext, useState, type ComponentProps, type ReactNode } from 'react';
import {
  Animated,
  Image as PlainImage,
  StyleSheet,
  View,
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
} from 'react-native';
import { usePictureFailure } from '@/components/kit/usePictureFailure';
import { sheet } from '@/components/theme';
import { GreyPicture } from './GreyPicture';
import {
  fallbackPicture,
  resolvePicture,
  type ContentIconSource,
  type Picture,
  type PictureSource,
} from './pictureSource';
import { useSpokenName } from './spokenName';

export type { ContentIconSource, PictureSource } from './pictureSource';

type Size = { width: number; height: number };

type Source =
  | { source?: PictureSource; contentIcon?: false; isSvg?: boolean }
  | { source?: PictureSource | ContentIconSource; contentIcon: boolean; isSvg?: boolean }
  | { source: string; contentIcon?: boolean; isSvg: true };

type Drawing =
  | { animated?: false; style?: StyleProp<ImageStyle> }
  | { animated: true; style?: ComponentProps<typeof Animated.View>['style'] };

export type ImageProps = Source &
  Drawing &
  Pick<ExpoImageProps, 'onLoad' | 'onLoadStart' | 'onLoadEnd' | 'onError' | 'onLayout'> &
  Pick<ExpoImageProps, 'blurRadius' | 'tintColor' | 'contentPosition' | 'transition' | 'autoplay'> & {
    id?: string;
    imgWidth?: number;
    imgHeight?: number;
    resizeMode?: ImageResizeMode;
    grayscale?: boolean;
    imageBackground?: boolean;
    imageStyle?: StyleProp<ImageStyle>;
    children?: ReactNode;
  };

/** Around what is captured as a picture. Expo's images may lie in graphics memory, which Android cannot copy from. */
export const CaptureContext = createContext(false);

const fits: Record<ImageResizeMode, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'cover',
  none: 'none',
};

/** A packaged picture's size is known before it loads, so nothing around it jumps. */
function packagedSize({ file }: Picture): Size | undefined {
  if (file === undefined) return undefined;
  const { width, height } = Asset.fromModule(file);
  return width && height ? { width, height } : undefined;
}

function fitted(natural: Size | undefined, imgWidth?: number, imgHeight?: number): Size | undefined {
  // A picture without an area is never loaded, so it starts one unit high or wide.
  if (imgWidth && !imgHeight)
    return { width: imgWidth, height: natural ? (natural.height * imgWidth) / natural.width : 1 };
  if (imgHeight && !imgWidth)
    return { width: natural ? (natural.width * imgHeight) / natural.height : 1, height: imgHeight };
  return imgWidth && imgHeight ? { width: imgWidth, height: imgHeight } : undefined;
}

/** A picture has no size of its own: give it one in `style`, or `imgWidth` or `imgHeight`. */
export function Image(props: ImageProps) {
  const isCaptured = useContext(CaptureContext);
  const label = useSpokenName(props.id);
  const { source = 'img-auth-kelvo', contentIcon, isSvg, animated, style, id, imgWidth, imgHeight, ...others } = props;
  const { resizeMode, grayscale, imageBackground, imageStyle, children, onLoad, onError, ...rest } = others;

  const wanted = resolvePicture(source, contentIcon);
  const identity = wanted.uri ?? wanted.file;
  const [hasFailed, noteFailure] = usePictureFailure(identity);
  const [seen, setSeen] = useState<{ identity: unknown; size?: Size }>({ identity });
  if (seen.identity !== identity) setSeen({ identity });

  const picture = hasFailed ? fallbackPicture(contentIcon) : wanted;
  const file = picture.file ?? { uri: picture.uri };
  const usualMode = contentIcon ? 'contain' : 'cover';
  const fitOf = (mode = resizeMode) => fits[mode ?? usualMode];

  if (props.animated) {
    return (
      <Animated.View style={[styles.clipped, props.style]}>
        <ExpoImage {...rest} source={file} contentFit={fitOf()} onLoad={onLoad} onError={onError} style={styles.fill} />
      </Animated.View>
    );
  }

  if (imageBackground) {
    const { resizeMode: innerMode, ...inner } = StyleSheet.flatten(imageStyle) ?? {};
    return (
      <View style={props.style}>
        <ExpoImage source={file} contentFit={fits[innerMode ?? 'cover']} style={[styles.fill, inner]} />
        {children}
      </View>
    );
  }

  if (isSvg) {
    const document = typeof source === 'string' && source ? { uri: source } : file;
    return <ExpoImage source={document} contentFit="contain" style={styles.fullSize} />;
  }

  const { resizeMode: styleMode, tintColor, ...box } = StyleSheet.flatten(props.style) ?? {};
  const size = imgWidth || imgHeight ? fitted(packagedSize(picture) ?? seen.size, imgWidth, imgHeight) : undefined;
  if (isCaptured) {
    const mode = resizeMode ?? styleMode ?? usualMode;
    return <PlainImage source={file} resizeMode={mode} style={[size, box]} onError={noteFailure} />;
  }

  const contentFit = fitOf(resizeMode ?? styleMode);

  const image = (
    <ExpoImage
      tintColor={typeof tintColor === 'string' ? tintColor : undefined}
      {...rest}
      source={file}
      contentFit={contentFit}
      testID={id || undefined}
      accessibilityLabel={label ?? ''}
      draggable={false}
      // A cached copy would outlive a photo whose file is deleted.
      cachePolicy={picture.uri?.startsWith('file:') ? 'none' : 'disk'}
      // Android reports the size after shrinking, and a box one unit high leaves nothing of the proportions.
      allowDownscaling={!(size && picture.uri)}
      style={grayscale ? [styles.fill, styles.unseen] : [size, box]}
      onLoad={event => {
        const { width, height } = event.source;
        if (size && picture.uri && width && height) setSeen({ identity, size: { width, height } });
        onLoad?.(event);
      }}
      onError={onError ?? noteFailure}
    />
  );
  if (!grayscale) return image;

  // The unseen picture still reports its size and its failure.
  return (
    <View style={[styles.clipped, size, box]}>
      {image}
      <GreyPicture source={file} contentFit={contentFit} />
    </View>
  );
}

const styles = sheet({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  fullSize: { width: '100%', height: '100%' },
  clipped: { overflow: 'hidden' },
  unseen: { opacity: 0 },
});
