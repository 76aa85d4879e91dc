import { View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  sheet,
  Text,
  useNavBarSize,
  type PictureSource,
} from '@/components';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import { phoneText } from '@/utils/phoneNumbers';

type Ground = { bgImage: PictureSource; bgColor?: string };

/** One picture lies behind the bar, which stays, and the header, which scrolls away under it. */
function GroundPicture({ bgImage, top = 0 }: Ground & { top?: number }) {
  return <Image source={bgImage} style={[styles.ground, { top }]} />;
}

type BarProps = Ground & { isUnread?: boolean; onBack: () => void; onPressBell: () => void };

export function ProfileBar({ bgImage, bgColor = Color.skyBlue100, isUnread, onBack, onPressBell }: BarProps) {
  return (
    <View style={[styles.bar, { backgroundColor: bgColor }]}>
      <GroundPicture bgImage={bgImage} />
      <NavBar
        white
        title="navbar.profile"
        onPressLeft={onBack}
        onPressRight={onPressBell}
        buttonRightIcon="kv-notification-off"
        isRightRedDot={isUnread}
      />
    </View>
  );
}

type HeaderProps = Ground & {
  name?: string;
  phone?: string;
  joinedAt?: string;
  avatarImage?: PictureSource;
  isGuest?: boolean;
  onErrorImageSource?: () => unknown;
  onPressPhone: () => unknown;
  onEdit?: () => unknown;
};

export function ProfileHeader({ bgImage, bgColor = Color.skyBlue100, isGuest, ...props }: HeaderProps) {
  const { height } = useNavBarSize();
  const editLabel = transformText('navbar.editProfile', useLanguage());
  return (
    <View style={[styles.header, { backgroundColor: bgColor }]}>
      <GroundPicture bgImage={bgImage} top={-height} />
      {isGuest ? (
        <Image contentIcon source="kv-avatar" style={styles.avatar} />
      ) : (
        <Image source={props.avatarImage} onError={() => props.onErrorImageSource?.()} style={styles.avatar} />
      )}
      {isGuest ? (
        <View style={styles.words}>
          <Pressable testID="GuestRegister" onPress={() => props.onPressPhone()}>
            <Text md bold underline color={Color.white} text="guestMode.registerGuest" />
          </Pressable>
          <Text color={Color.white} text="guestMode.notJoined" />
        </View>
      ) : (
        <View style={styles.words}>
          <View style={styles.row}>
            <Text translate={false} lg bold numberOfLines={1} color={Color.white} testID="ProfileName">
              {props.name}
            </Text>
            <Pressable testID="Editprofileid" accessibilityLabel={editLabel} onPress={() => props.onEdit?.()}>
              <Icon name="kv-edit" size={FONTS.size.XL} color={Color.white} />
            </Pressable>
          </View>
          {!!props.phone && (
            <Pressable testID="CopyPhone" onPress={() => props.onPressPhone()} style={styles.row}>
              <Text translate={false} color={Color.white}>
                {phoneText(props.phone)}
              </Text>
              <Icon name="kv-copy" size={FONTS.size.M} color={Color.white} />
            </Pressable>
          )}
          {!!props.joinedAt && (
            <Text caption md color={Color.white} text="text.joinedSince" params={{ joinedAt: props.joinedAt }} />
          )}
        </View>
      )}
    </View>
  );
}

const { xxs, xs, s, m } = METRICS.gutter;
const AVATAR = moderateScale(72);

const styles = sheet({
  bar: { overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: s, overflow: 'hidden', padding: m, paddingTop: xs },
  ground: { position: 'absolute', left: 0, right: 0, height: moderateScale(240) },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, borderWidth: 2, borderColor: Color.white },
  words: { flex: 1, gap: xxs },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: xs, maxWidth: '100%' },
});
