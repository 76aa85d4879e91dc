import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text, ViewSection } from '@/components';
import type { Language } from '@/languages/types';
import type { SettingSection } from '@/store/slices/dashboard';
import type { ForumThread } from '@/store/slices/kelvospace';
import { getValueTrim } from '@/utils/values';
import type { OnPressItem } from '../hub/items';
import { cardLook } from './cardLook';

export type ThreadListProps = {
  lang?: Language;
  kStamp?: number;
  section?: Partial<SettingSection>;
  listThread?: ForumThread[];
  isCompletedMission?: boolean;
  onPressCarding?: OnPressItem;
};

const PLACEHOLDERS = [undefined, undefined, undefined, undefined];
const AVATAR = moderateScale(20);
const PICTURE_HEIGHT = moderateScale(100);
const TITLE_LINE = moderateScale(19);

export const orPlaceholders = (threads: ForumThread[] = []): (ForumThread | undefined)[] =>
  threads.length > 0 ? threads : PLACEHOLDERS;

export function ThreadListHeader({ section, lang = 'id', onPressCarding }: ThreadListProps) {
  return (
    <ViewSection
      title={section?.sectionTitle?.[lang]}
      actionTitle={getValueTrim(section?.actionTitle?.[lang])}
      isShowAction={section?.isShowAction}
      sectionPrefix={section?.sectionPrefix}
      onPress={() => onPressCarding?.({}, 'seeAll')}
    />
  );
}

type RoundPictureProps = { uri: string; size: number; contentIcon?: boolean; style?: StyleProp<ViewStyle> };

export function RoundPicture({ uri, size, contentIcon = false, style }: RoundPictureProps) {
  return (
    <View style={[styles.round, { width: size, height: size, borderRadius: size / 2 }, style]}>
      {uri.includes('.svg') ? (
        <Image isSvg source={uri} />
      ) : (
        <Image contentIcon={contentIcon} source={{ uri }} style={cardLook.grow} />
      )}
    </View>
  );
}

export const AuthorAvatar = ({ thread }: { thread: ForumThread }) => (
  <RoundPicture uri={thread.author?.photoUrl ?? ''} size={AVATAR} />
);

export function ThreadTitle({ thread }: { thread: ForumThread }) {
  return (
    <Text bold translate={false} numberOfLines={2} style={styles.title}>
      {thread.name}
    </Text>
  );
}

type CompactProps = {
  data?: ForumThread;
  onPress?: (thread: ForumThread, kind: 'highlight') => unknown;
  chip?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function CompactThread({ data, onPress, chip, style }: CompactProps) {
  if (!data?.discussionID) {
    return (
      <View testID="ThreadPlaceholder" style={[cardLook.card, styles.compact, style]}>
        <Skeleton width="100%" height={PICTURE_HEIGHT} radius={0} />
        <View style={styles.words}>
          <Skeleton width="100%" height={2 * TITLE_LINE} radius={6} />
          <Skeleton width="60%" height={AVATAR} />
        </View>
      </View>
    );
  }

  const [picture] = data.urlImage;
  return (
    <Pressable
      name={`Thread-${data.discussionID}`}
      onPress={() => onPress?.(data, 'highlight')}
      style={({ pressed }) => [cardLook.card, styles.compact, pressed && cardLook.pressed, style]}
    >
      <Image source={picture ? { uri: picture } : 'img-defualt-thread'} style={styles.picture} />
      <View style={styles.chip}>{chip}</View>
      <View style={styles.words}>
        <View style={styles.twoLines}>
          <ThreadTitle thread={data} />
        </View>
        <View style={cardLook.row}>
          <AuthorAvatar thread={data} />
          <Text caption md translate={false} numberOfLines={1} color={Color.grey75}>
            {data.author?.name}
          </Text>
        </View>
      </View>
    </Pressable>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  round: { overflow: 'hidden', backgroundColor: Color.grey15 },
  title: { lineHeight: TITLE_LINE },
  compact: { width: METRICS.window.width * 0.41 },
  picture: { height: PICTURE_HEIGHT, backgroundColor: Color.grey25 },
  chip: { position: 'absolute', top: gutter.xs, left: gutter.xs },
  words: { gap: gutter.xs, padding: moderateScale(10) },
  twoLines: { minHeight: 2 * TITLE_LINE },
});
