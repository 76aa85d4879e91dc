import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  Theme,
  type PictureSource,
} from '@/components';

type Props = {
  name: string;
  image: PictureSource | 'kv-notif-update' | 'kv-notif-transaction';
  time: string;
  title: string;
  hasRead: boolean;
  onPress?: () => unknown;
  children: ReactNode;
};

/** What both lists of the inbox share: the picture, when it came, its title, and the arrow. */
export function InboxRow({ name, image, time, title, hasRead, onPress, children }: Props) {
  return (
    <Pressable name={name} disabled={!onPress} onPress={onPress} style={[styles.row, hasRead && styles.read]}>
      <Image contentIcon source={image} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text translate={false} caption md color={Color.grey75} style={styles.time}>
          {time}
        </Text>
        <Text translate={false} bold>
          {title}
        </Text>
        {children}
      </View>
      <Icon name="kv-arrow-right" size={moderateScale(24)} color={Color.grey50} />
    </Pressable>
  );
}

const { xxs, s, m } = METRICS.gutter;

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s,
    paddingVertical: s,
    paddingHorizontal: m,
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
    backgroundColor: Theme.light,
  },
  read: { backgroundColor: Theme.grey('15') },
  picture: { width: moderateScale(60), height: moderateScale(60) },
  time: { textAlign: 'right' },
  words: { flex: 1, gap: xxs },
});
