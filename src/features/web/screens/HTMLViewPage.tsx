import { createContext, useContext, useState } from 'react';
import { View } from 'react-native';
import {
  AlternativeText,
  Color,
  FONTS,
  Html,
  Image,
  METRICS,
  NavBar,
  Pressable,
  ScrollView,
  sheet,
  YoutubePlayer,
  type CustomRendererProps,
  type TagStyles,
  type TBlock,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { transformRuntimeKey } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import { getYoutubeId } from '@/utils/videoLinks';
import { validateNavParam } from '@/utils/navParams';
import { pictureAddress } from '../contentPictures';

declare module '@/navigation/routes' {
  interface RouteParams {
    HTMLVIEWPAGE: {
      content: string;
      tagStyles?: TagStyles;
      onLinkPress?: (address: string) => void;
      handleLongPressImg?: (src: string) => void;
      title?: string;
      translateTitle?: boolean;
    };
  }
}

const contentWidth = METRICS.screen.width - 48;
const mediaWidth = contentWidth * 0.95;

const LongPressContext = createContext<(src: string) => void>(() => {});

// A link can only bring text where a handler is expected.
const handlerOrNothing = (given?: (text: string) => void) => (typeof given === 'function' ? given : () => {});

export function HTMLViewPage({ navigation, route: { params } }: ScreenProps<'HTMLVIEWPAGE'>) {
  const language = useLanguage();
  const content = String(validateNavParam(params, 'content', '') ?? '');
  const title = String(validateNavParam(params, 'title', '') ?? '');
  const isTitleKey = title && validateNavParam(params, 'translateTitle', true);

  return (
    <View testID="screen-HTMLViewPage" style={styles.page}>
      <NavBar
        translate={false}
        title={isTitleKey ? transformRuntimeKey(title, language) : title}
        onPressLeft={navigation.goBack}
      />
      <ScrollView contentInsetAdjustmentBehavior="automatic" contentContainerStyle={styles.content}>
        <LongPressContext value={handlerOrNothing(params?.handleLongPressImg)}>
          <Html
            html={content.replace(/[\r\n]/g, '')}
            contentWidth={contentWidth}
            baseStyle={styles.text}
            tagsStyles={{ ...tagStyles, ...params?.tagStyles }}
            renderers={renderers}
            onLinkPress={handlerOrNothing(params?.onLinkPress)}
            dashedLists
          />
        </LongPressContext>
      </ScrollView>
    </View>
  );
}

function Picture({ tnode: { attributes } }: CustomRendererProps<TBlock>) {
  const onLongPress = useContext(LongPressContext);
  const { src, alt } = attributes;
  const [failedSrc, setFailedSrc] = useState<string>();
  if (!src || src === failedSrc) return <AlternativeText alt={alt} />;
  return (
    <Pressable role="img" accessibilityLabel={alt} onLongPress={() => onLongPress(src)}>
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

const tagStyles: TagStyles = {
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
  page: { flex: 1, overflow: 'hidden', backgroundColor: Color.white },
  content: { paddingTop: METRICS.gutter.s, paddingHorizontal: METRICS.gutter.m, paddingBottom: METRICS.gutter.m },
  text: { fontSize: FONTS.size.XS, lineHeight: 1.5 * FONTS.size.XS },
  video: { width: mediaWidth, marginTop: METRICS.gutter.s },
});
