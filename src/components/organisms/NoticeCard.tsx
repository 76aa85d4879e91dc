/*
 * Draws a card with a picture, a title, a text and one button. It holds no state and does not
 * close itself: whoever shows it decides in `onPress` what comes next.
 */
import { View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { Image } from '@/components/controls/Image';
import { Text } from '@/components/controls/Text';
import { ScrollView } from '@/components/kit/ScrollView';
import { Color, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import type { PictureKey } from '@/components/theme/pictures';
import type { TextKey, TextParams } from '@/languages/types';

type Props = Record<'title' | 'text' | 'button', TextKey> & {
  picture: PictureKey;
  /**
   * Width divided by height. The picture fills the width of the content, so at 300 wide a ratio of
   * 2 makes it 150 high, and that room is kept before the picture has loaded.
   */
  pictureRatio: number;
  titleParams?: TextParams;
  onPress?: () => unknown;
};

/** A notice with one way on, for an `Overlay` in the centre. Its button stays in view while the words scroll. */
export function NoticeCard({ picture, pictureRatio, title, titleParams, text, button, onPress }: Props) {
  return (
    <View style={styles.card}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Image source={picture} resizeMode="contain" style={{ width: '100%', aspectRatio: pictureRatio }} />
        <Text lg bold center role="heading" text={title} params={titleParams} />
        <Text center color={Color.grey75} text={text} style={styles.text} />
      </ScrollView>
      <Button title={button} onPress={() => onPress?.()} style={styles.button} />
    </View>
  );
}

const { gutter } = METRICS;

/**
 * `flexShrink` lets a card with long words shrink to the height it is given. The scroll view then
 * gives way, because the button lies outside it.
 */
const styles = sheet({
  card: {
    flexShrink: 1,
    marginVertical: gutter.m,
    marginHorizontal: gutter.l,
    overflow: 'hidden',
    borderRadius: moderateScale(16),
    backgroundColor: Theme.light,
  },
  content: { gap: gutter.xs, paddingTop: gutter.s, paddingHorizontal: gutter.m },
  text: { lineHeight: moderateScale(20) },
  button: { margin: gutter.m },
});
