import { createContext, useContext, useState } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import {
  AlternativeText,
  Color,
  FONTS,
  Html,
  Image,
  METRICS,
  Pressable,
  sheet,
  YoutubePlayer,
  type CustomRendererProps,
  type TagStyles,
  type TBlock,
} from '@/components';
import { getYoutubeId } from '@/utils/videoLinks';
import { pictureAddress } from './contentPictures';

type Props = {
  html: string;
  baseStyle?: StyleProp<TextStyle>;
  tagsStyles?: TagStyles;
  /** Without it the phone opens the link. */
  onLinkPress?: (address: string) => void;
  /** Gets the address as it stands in the markup. */
  onLongPressPicture?: (src: string) => void;
};

const contentWidth = METRICS.screen.width - 48;
const mediaWidth = contentWidth * 0.95;

const LongPressContext = createContext<Props['onLongPressPicture']>(undefined);

/** A page's worth of the content server's markup, with its pictures and videos. */
export function MediaHtml({ html, tagsStyles, onLongPressPicture, ...look }: Props) {
  return (
    <LongPressContext value={onLongPressPicture}>
      <Html
        {...look}
        html={html.replace(/[\r\n]/g, '')}
        contentWidth={contentWidth}
        tagsStyles={{ ...ownTags, ...tagsStyles }}
        renderers={renderers}
        dashedLists
      />
    </LongPressContext>
  );
}

function Picture({ tnode: { attributes } }: CustomRendererProps<TBlock>) {
  const onLongPress = useContext(LongPressContext);
  const { src, alt } = attributes;
  const [failedSrc, setFailedSrc] = useState<string>();
  if (!src || src === failedSrc) return <AlternativeText alt={alt} />;
  return (
    <Pressable role="img" accessibilityLabel={alt} onLongPress={() => onLongPress?.(src)} style={styles.picture}>
      <Image source={{ uri: pictureAddress(src) }} imgWidth={mediaWidth} onError={() => setFailedSrc(src)} />
    </Pressable>
  );
}

function Video({ tnode: { attributes } }: CustomRendererProps<TBlock>) {
  const videoId = attributes.src && getYoutubeId(attributes.src);
  if (!videoId) return null;
  return (
    <View style={styles.video}>
      <YoutubePlayer videoId={videoId} height={225} />
    </View>
  );
}

const renderers = { img: Picture, iframe: Video };

const ownTags: TagStyles = {
  a: {
    fontSize: 16,
    lineHeight: 26,
    color: Color.skyBlue100,
    fontFamily: FONTS.type.bold,
    textDecorationLine: 'underline',
    textDecorationColor: Color.skyBlue100,
  },
};

const styles = sheet({
  picture: { marginVertical: METRICS.gutter.xs },
  video: { width: mediaWidth, marginTop: METRICS.gutter.s },
});
