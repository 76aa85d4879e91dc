import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import {
  Color,
  Image,
  MenuRow,
  METRICS,
  moderateScale,
  Pressable,
  ProfileMenuItem,
  ScrollView,
  sheet,
  Text,
  useInsets,
} from '@/components';
import { BannerFeedback } from '@/features/help/views/BannerFeedback';
import { transformText } from '@/languages/languageHelper';
import type { Language, TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { accountRows, helpRows, type MenuRowRecord } from '../menu';
import { CardProfileMenuItem, type MenuPress } from './CardProfileMenuItem';
import { CardProfileReward } from './CardProfileReward';
import { ProfileBar, ProfileHeader } from './ProfileHeader';

type Header = Omit<ComponentProps<typeof ProfileHeader>, 'onPressPhone' | 'onEdit'>;

type Props = Header & {
  activeLanguage: Language;
  isActivated?: boolean;
  /** The names of the rows to draw. */
  rows: string[];
  tags?: Record<string, string | number>;
  hasAccountSection: boolean;
  /** Left out, there is no card. */
  membership?: Omit<ComponentProps<typeof CardProfileReward>, 'onPress' | 'isGuest'>;
  isAddressMissing?: boolean;
  isUnreadNotification?: boolean;
  navigateBack: () => void;
  navigateToNotification: () => void;
  navigateToEditProfile?: () => unknown;
  navigateToLoyaltyPage: (kCoin: number, title: string) => unknown;
  navigateToSmsOtp?: () => unknown;
  navigateToFeedback: () => unknown;
  onPressCopyPhone: () => unknown;
  onPressProfileMenu: MenuPress;
  onPressSetLanguage: (isEnglish: boolean) => unknown;
  onPressLogout: () => unknown;
};

function Section({ title, children }: { title: TextKey; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text md bold role="heading" text={title} />
      <View style={styles.card}>{children}</View>
    </View>
  );
}

function AddressAlert({ onPress }: { onPress?: () => unknown }) {
  const language = useLanguage();
  return (
    <Pressable testID="AddressAlert" onPress={() => onPress?.()} style={styles.alert}>
      <Image contentIcon source="kv-info-blue" style={styles.alertIcon} />
      <View style={styles.alertWords}>
        <Text bold text="nontelco.address.alertTitle" />
        <Text caption lg translate={false} style={styles.alertText}>
          {transformText('nontelco.address.alertSubtitle', language)}
          <Text caption lg bold color={Color.skyBlue125} text="nontelco.address.alertCta" />
        </Text>
      </View>
    </Pressable>
  );
}

export function ProfileView({ rows, tags = {}, activeLanguage, isGuest, bgImage, bgColor, ...props }: Props) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;
  const ground = { bgImage, bgColor };

  const list = (records: MenuRowRecord[], analyticPrefix: string) => {
    const shown = records.filter(({ name }) => rows.includes(name));
    return shown.map(({ name, ...row }, place) => (
      <CardProfileMenuItem
        key={name}
        {...row}
        isShowTag
        tagValue={tags[name]}
        analyticPrefix={analyticPrefix}
        isUnderline={place < shown.length - 1}
        onPress={props.onPressProfileMenu}
      />
    ));
  };

  return (
    <View testID="screen-Profile" style={styles.page}>
      <ProfileBar
        {...ground}
        isUnread={props.isUnreadNotification}
        onBack={props.navigateBack}
        onPressBell={props.navigateToNotification}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <ProfileHeader
          {...ground}
          name={props.name}
          phone={props.phone}
          joinedAt={props.joinedAt}
          avatarImage={props.avatarImage}
          isGuest={isGuest}
          onErrorImageSource={props.onErrorImageSource}
          onPressPhone={props.onPressCopyPhone}
          onEdit={props.navigateToEditProfile}
        />
        <View style={[styles.menu, { paddingBottom }]}>
          {props.isAddressMissing && <AddressAlert onPress={props.navigateToEditProfile} />}
          {props.membership && (
            <CardProfileReward {...props.membership} isGuest={isGuest} onPress={props.navigateToLoyaltyPage} />
          )}
          {props.hasAccountSection && (
            <Section title="profile.listMenu.account">{list(accountRows, 'account')}</Section>
          )}
          <Section title="profile.listMenu.helpCenter">{list(helpRows, 'helpCenter')}</Section>
          <Section title="profile.listMenu.setting">
            <ProfileMenuItem
              toggleType
              isLanguage
              title="button.profile.language"
              iconLeft="kv-language"
              isUnderline={props.isActivated ?? false}
              defaultToggleValue={activeLanguage === 'en'}
              onChange={props.onPressSetLanguage}
            />
            {props.isActivated && (
              <CardProfileMenuItem
                title="button.profile.smsOtp"
                iconLeft="kv-text"
                navDestination="SMSOTP"
                onPress={props.navigateToSmsOtp}
              />
            )}
          </Section>
          <View style={styles.card}>
            <MenuRow testID="SignoutId" picture="img-logout" iconSize={24} onPress={props.onPressLogout} end={null}>
              <Text bold text="button.profile.logout" />
            </MenuRow>
          </View>
          <BannerFeedback onPress={props.navigateToFeedback} />
        </View>
      </ScrollView>
    </View>
  );
}

const { xxxs, xs, s, m } = METRICS.gutter;
const ALERT_ICON = moderateScale(24);

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  menu: { gap: m, paddingTop: s, paddingHorizontal: s },
  section: { gap: xs },
  card: { overflow: 'hidden', borderRadius: moderateScale(16), backgroundColor: Color.white },
  alert: {
    flexDirection: 'row',
    gap: moderateScale(12),
    padding: s,
    borderRadius: moderateScale(16),
    backgroundColor: Color.skyBlue25,
  },
  alertIcon: { width: ALERT_ICON, height: ALERT_ICON },
  alertWords: { flex: 1, gap: xxxs },
  alertText: { lineHeight: moderateScale(18) },
});
