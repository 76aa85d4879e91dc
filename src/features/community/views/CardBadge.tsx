import { StyleSheet, View } from 'react-native';
import { Color, Icon, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import type { ForumProfile } from '@/store/slices/kelvospace';
import type { OnPressInfo, OnPressItem } from '../hub/items';
import { cardLook } from './cardLook';
import { InfoLabel } from './InfoLabel';
import { RoundPicture } from './threadParts';

type Props = { profileVanilla?: Partial<ForumProfile>; onPressCarding?: OnPressItem; onPressInfo?: OnPressInfo };

const BADGE = moderateScale(24);

/** For up to 5, 10 and 15 badges. More lie side by side, over several lines. */
const OVERLAPS = [7, 10, 13];

export function CardBadge({ profileVanilla, onPressCarding, onPressInfo }: Props) {
  const badges = profileVanilla?.badges;
  const marginLeft = -moderateScale(OVERLAPS[Math.ceil((badges?.length ?? 0) / 5) - 1] ?? 0);

  return (
    <View style={[cardLook.card, cardLook.wide, cardLook.row, styles.card]}>
      {/* Beneath the rest, since a button cannot hold the info button. */}
      <Pressable
        name="SpaceBadges"
        spoken="kelvoSpace.text.yourBadge"
        onPress={() => onPressCarding?.({ url: profileVanilla?.urlProfile }, 'profileBadges')}
        style={StyleSheet.absoluteFill}
      />
      <InfoLabel text="kelvoSpace.text.yourBadge" name="SpaceBadgesInfo" onPress={() => onPressInfo?.('badges')} />
      <View style={[cardLook.row, styles.collection]}>
        {!badges ? (
          <Skeleton width={moderateScale(96)} height={BADGE} radius={BADGE / 2} />
        ) : badges.length === 0 ? (
          <Text caption md color={Color.grey75} text="kelvoSpace.text.dontHaveBadge" style={styles.none} />
        ) : (
          <>
            <View style={styles.badges}>
              {badges.map((badge, index) => (
                <RoundPicture key={index} contentIcon uri={badge.photoUrl} size={BADGE} style={{ marginLeft }} />
              ))}
            </View>
            <Icon name="kv-arrow-right" color={Color.grey75} />
          </>
        )}
      </View>
    </View>
  );
}

const styles = sheet({
  card: { minHeight: moderateScale(56), marginTop: moderateScale(10), padding: moderateScale(14) },
  collection: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'none' },
  badges: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  none: { textAlign: 'right' },
});
