/*
 * Lays out a full page with a navigation bar, scrolling content and a footer outside the scroll
 * area. The caller supplies the picture, the words and the footer's button; title and text are
 * shown as given, without translation.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Color,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Text,
  useInsets,
  type PictureSource,
} from '@/components';

type Props = {
  testID: string;
  picture?: PictureSource;
  title?: string;
  text?: string;
  onClose?: () => unknown;
  /** The button, which stays in view. */
  children: ReactNode;
};

/** Good news in the brand's colour: a picture, two lines and one way on. */
export function CheerPage({ testID, picture, title, text, onClose, children }: Props) {
  // The device's bottom inset is added to the gutter, so the button keeps its distance from the
  // screen edge on devices with and without an inset.
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;
  return (
    <View testID={testID} style={styles.page}>
      <NavBar white onPressRight={onClose} />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
        <Text translate={false} role="heading" h2 center color={Color.white}>
          {title}
        </Text>
        <Text translate={false} md center color={Color.white} style={styles.text}>
          {text}
        </Text>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom }]}>{children}</View>
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

/**
 * With flexGrow the short content fills the view and is centred, while longer content scrolls. The
 * picture's height is capped by both window sides: in a window of 400 by 800 with m at 20, it is
 * min(360, 320) = 320.
 */
const styles = sheet({
  page: { flex: 1, backgroundColor: Color.skyBlue125 },
  content: { flexGrow: 1, justifyContent: 'center', gap: xs, paddingHorizontal: m, paddingBottom: s },
  picture: {
    width: '100%',
    height: Math.min(METRICS.window.width - 2 * m, METRICS.window.height * 0.4),
    marginBottom: s,
  },
  text: { lineHeight: moderateScale(23) },
  footer: { paddingHorizontal: m, paddingTop: xs },
});
