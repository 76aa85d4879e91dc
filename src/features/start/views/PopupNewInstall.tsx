/*
 * Shows an announcement in a centred overlay: illustration, title and HTML text scroll together,
 * and the button stays below them. A missing field has a fallback, so the card keeps its form: an
 * empty picture area, a blank body or the app's own button label. The button and the overlay's
 * close request both end in onPress, and the popup goes only when the parent turns isVisible off.
 */
import { View } from 'react-native';
import {
  Button,
  Html,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  ScrollView,
  sheet,
  Text,
  Theme,
  width,
} from '@/components';
import { VectorAnimation } from '@/libraries';

interface Props {
  cta?: string | null;
  desc?: string | null;
  title?: string | null;
  imageUri?: string | null;
  isVisible?: boolean;
  onPress?: () => unknown;
}

function Illustration({ uri }: { uri?: string | null }) {
  if (!uri) return <View style={styles.picture} />;
  // A match anywhere in the address counts, so one that ends in "intro.json?v=2" is played as an
  // animation too.
  if (uri.includes('.json')) return <VectorAnimation uri={uri} style={styles.picture} />;
  return <Image source={{ uri }} resizeMode="contain" style={styles.picture} />;
}

/**
 * Drops the bare ul tags and wraps the rest once, so a list of one item and a list of three come
 * out as one list of four. An opening tag with attributes is not matched and stays.
 */
const asOneList = (markup: string) => `<ul>${markup.replace(/<\/?ul>/g, '')}</ul>`;

/**
 * A given label is shown as it stands, with translation off. Null, undefined or an empty text
 * gives the key button.ok instead.
 */
const labelOf = (cta?: string | null) =>
  cta ? ({ translate: false, title: cta } as const) : ({ title: 'button.ok' } as const);

export function PopupNewInstall({ cta, desc, title, imageUri, isVisible = false, onPress }: Props) {
  return (
    <Overlay
      visible={isVisible}
      testID="whatsNew"
      label={title ?? undefined}
      placement="center"
      backdropColor={Theme.darkTransparent(75)}
      onRequestClose={onPress}
      style={styles.place}
    >
      <View style={styles.card}>
        <ScrollView bounces={false}>
          <Illustration uri={imageUri} />
          <View style={styles.words}>
            <Text lg bold center role="heading" translate={false}>
              {title}
            </Text>
            {desc ? (
              <Html html={asOneList(desc)} ignoredTags={['n']} allowFontScaling baseStyle={styles.body} />
            ) : (
              <View style={styles.emptyBody} />
            )}
          </View>
        </ScrollView>
        <Button {...labelOf(cta)} onPress={() => onPress?.()} style={styles.button} />
      </View>
    </Overlay>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  place: { alignSelf: 'center', width: Math.min(width - 2 * gutter.m, moderateScale(320)), marginVertical: 50 },
  card: { flexShrink: 1, overflow: 'hidden', borderRadius: moderateScale(15), backgroundColor: Theme.light },
  picture: { width: '100%', aspectRatio: 308 / 199 },
  words: { gap: gutter.xs, paddingTop: gutter.s, paddingHorizontal: gutter.s },
  body: { color: Theme.grey(75), lineHeight: moderateScale(22) },
  emptyBody: { height: 150 },
  button: { height: moderateScale(48), margin: gutter.s },
});
