import type { Ref } from 'react';
import { View } from 'react-native';
import {
  Color,
  Image,
  METRICS,
  moderateScale,
  ShareCard,
  sheet,
  Text,
  Theme,
  type PictureKey,
  type ShareCardHandle,
} from '@/components';
import type { TextKey } from '@/languages/types';

interface Props {
  cardRef?: Ref<ShareCardHandle>;
  ground: string;
  background: PictureKey;
  picture: PictureKey;
  title: TextKey;
  item: string;
  /** Left out, the card has no message. */
  note?: string | null;
}

/** The picture that a gift or a request is shared as. */
export function ShareFrame({ cardRef, ground, background, picture, title, item, note }: Props) {
  return (
    <ShareCard ref={cardRef} style={[styles.ground, { backgroundColor: ground }]}>
      <Image source={background} resizeMode="cover" style={styles.background} />
      <Image source="img-kelvo-logo" imgWidth={moderateScale(110)} />
      <View style={styles.card}>
        <View style={[styles.panel, { backgroundColor: ground }]}>
          <Image source="img-bg-dots" style={styles.background} />
          <Image source={picture} resizeMode="contain" style={styles.picture} />
          <Text lg bold center color={Theme.light} text={title} />
        </View>
        <View style={styles.facts}>
          <Text caption lg color={Color.grey75} text="gift.text.itemShare" />
          <Text lg bold translate={false}>
            {item}
          </Text>
          {note !== undefined && (
            <>
              <Text caption lg color={Color.grey75} text="gift.text.note" style={styles.label} />
              <View style={styles.note}>
                <Text bold translate={false}>
                  {note || '-'}
                </Text>
              </View>
            </>
          )}
        </View>
      </View>
    </ShareCard>
  );
}

const { xxs, xs, s, m, xl } = METRICS.gutter;
const radius = moderateScale(20);

const styles = sheet({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: m,
    minHeight: METRICS.window.height,
    padding: m,
    paddingVertical: xl,
  },
  background: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  card: { alignSelf: 'stretch', overflow: 'hidden', borderRadius: radius, backgroundColor: Theme.light },
  panel: { alignItems: 'center', gap: s, padding: m },
  picture: { width: moderateScale(200), height: moderateScale(160) },
  facts: { gap: xxs, padding: m },
  label: { marginTop: xs },
  note: { padding: moderateScale(12), borderWidth: 1, borderRadius: moderateScale(12), borderColor: Color.grey25 },
});
