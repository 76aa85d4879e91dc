import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Button,
  Image,
  METRICS,
  moderateScale,
  ScrollView,
  sheet,
  Text,
  Theme,
  useInsets,
  useNavBarSize,
  type PictureKey,
} from '@/components';
import type { TextKey, TextParams } from '@/languages/types';

export type StatusAction = { title: TextKey; onPress?: () => unknown; name?: string; isOutlined?: boolean };

type Props = {
  testID: string;
  title: TextKey;
  params?: TextParams;
  isLarge?: boolean;
  isCentred?: boolean;
  /** What stands between the heading and the buttons. */
  children?: ReactNode;
  /** The first is the main one, unless it `isOutlined`. */
  actions?: StatusAction[];
  picture?: PictureKey | { uri: string };
  /** Takes the picture's place. */
  scene?: ReactNode;
  /** Stays at the page's foot, over the picture. */
  footer?: ReactNode;
};

/** A whole page in the brand's colour that says one thing. It leaves room for a navigation bar over it. */
export function StatusPage(props: Props) {
  const { testID, title, params, isLarge, isCentred, children, actions = [], picture, scene, footer } = props;
  const bar = useNavBarSize();
  const bottom = useInsets().bottom + METRICS.gutter.s;

  return (
    <View testID={testID} style={[styles.page, { paddingTop: bar.height }]}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={[styles.words, isCentred && styles.centred]}>
          <Text
            h2={isLarge}
            h3={!isLarge}
            center={isCentred}
            role="heading"
            color={Theme.light}
            text={title}
            params={params}
            style={isLarge ? styles.largeHeading : styles.heading}
          />
          {children}
          {actions.length > 0 && (
            <View style={styles.actions}>
              {actions.map((action, index) => (
                <Button
                  key={action.title}
                  white
                  name={action.name}
                  transparent={action.isOutlined ?? index > 0}
                  title={action.title}
                  onPress={() => action.onPress?.()}
                  style={styles.action}
                />
              ))}
            </View>
          )}
        </View>
        <View style={!!footer && styles.beneath}>
          {scene ?? <Image source={picture} imgWidth={METRICS.window.width} />}
        </View>
      </ScrollView>
      {footer && <View style={[styles.footer, { bottom }]}>{footer}</View>}
    </View>
  );
}

export function StatusText({ text, params, center }: { text: TextKey; params?: TextParams; center?: boolean }) {
  return <Text md center={center} color={Theme.light} text={text} params={params} style={styles.text} />;
}

/** Keeps its line while it has no time to show, so that nothing moves when the count begins. */
export function StatusClock({ time }: { time: string }) {
  return (
    <View style={[styles.clock, !!time && styles.running]}>
      <Text lg bold center role="timer" testID="ActivationTimer" color={Theme.light} translate={false}>
        {time}
      </Text>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.primary() },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  words: {
    zIndex: 1,
    alignItems: 'flex-start',
    gap: METRICS.isLow ? gutter.xs : gutter.s,
    paddingTop: gutter.s,
    paddingHorizontal: gutter.m,
  },
  centred: { alignItems: 'center' },
  // Its upper edge is clear sky. On a low window the words reach into it, so that the motif stays above the footer.
  beneath: { marginTop: -0.15 * METRICS.window.width },
  heading: { lineHeight: moderateScale(28) },
  largeHeading: { lineHeight: moderateScale(31) },
  text: { lineHeight: moderateScale(23) },
  actions: { gap: moderateScale(12), minWidth: METRICS.window.width / 2, maxWidth: '100%', marginTop: gutter.xs },
  action: { height: moderateScale(48), paddingHorizontal: gutter.m },
  footer: { position: 'absolute', left: gutter.m, right: gutter.m },
  clock: {
    justifyContent: 'center',
    width: moderateScale(96),
    height: moderateScale(36),
    borderRadius: moderateScale(18),
  },
  running: { backgroundColor: Theme.darkTransparent() },
});
