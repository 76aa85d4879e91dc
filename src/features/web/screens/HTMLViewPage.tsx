import { View } from 'react-native';
import { Color, FONTS, METRICS, NavBar, ScrollView, sheet, type TagStyles } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { transformRuntimeKey } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import { MediaHtml } from '../MediaHtml';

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

// A link can only bring text where a handler is expected.
const handlerOrNothing = (given?: (text: string) => void) => (typeof given === 'function' ? given : () => {});

export function HTMLViewPage({ navigation, route: { params } }: ScreenProps<'HTMLVIEWPAGE'>) {
  const language = useLanguage();
  const title = String(params?.title ?? '');
  const isTitleKey = title && (params?.translateTitle ?? true);

  return (
    <View testID="screen-HTMLViewPage" style={styles.page}>
      <NavBar
        translate={false}
        title={isTitleKey ? transformRuntimeKey(title, language) : title}
        onPressLeft={navigation.goBack}
      />
      <ScrollView contentInsetAdjustmentBehavior="automatic" contentContainerStyle={styles.content}>
        <MediaHtml
          html={String(params?.content ?? '')}
          baseStyle={styles.text}
          tagsStyles={params?.tagStyles}
          onLinkPress={handlerOrNothing(params?.onLinkPress)}
          onLongPressPicture={handlerOrNothing(params?.handleLongPressImg)}
        />
      </ScrollView>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Color.white },
  content: { paddingTop: METRICS.gutter.s, paddingHorizontal: METRICS.gutter.m, paddingBottom: METRICS.gutter.m },
  text: { fontSize: FONTS.size.XS, lineHeight: 1.5 * FONTS.size.XS },
});
