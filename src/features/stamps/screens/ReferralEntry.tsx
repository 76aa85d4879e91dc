import { useEffect } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Button,
  Color,
  Icon,
  Image,
  Lost,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  ScrollView,
  sheet,
  Text,
  useLoad,
  width,
} from '@/components';
import { getReferralContent } from '@/features/loyalty/referralActions';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { Footer } from '../referral/Footer';
import { selectShareMessage, selectShareUrl, useShareButton } from '../referral/invitation';
import { initReferralContent } from '../referral/steps';

const menu = [
  { title: 'referral.buttonHistory', route: 'REFERRALHISTORY' },
  { title: 'referral.buttonHowTo', route: 'REFERRALHOWTOWORKS' },
] as const;

export function ReferralEntry({ navigation }: ScreenProps) {
  const language = useLanguage();
  const content = useAppSelector(state => state.referral.cmsContent);
  const shareUrl = useAppSelector(selectShareUrl);
  const message = useAppSelector(selectShareMessage);
  const shareButton = useShareButton({ isReported: true });
  const hasContent = useAppSelector(state => state.referral.cmsContent !== null && state.profile.referralCode !== '');
  const { isLoading, reload } = useLoad(initReferralContent(), { hasContent });
  // What the bonus is may have changed since.
  useLoad(getReferralContent(), { isGiven: true });
  const uri = content?.referral_onboarding_image;

  useEffect(() => void Analytic.InviteFriends(), []);

  return (
    <View testID="screen-ReferralEntry" style={styles.page}>
      <NavBar white title="referral.navbar" onPressLeft={() => navigation.goBack()} />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <Text translate={false} role="heading" h1 center color={Color.white}>
            {content?.[`referral_code_title_${language}`]}
          </Text>
          <Text translate={false} md center color={Color.white} style={styles.subtitle}>
            {content?.[`referral_code_desc_${language}`]}
          </Text>
          {!hasContent && !isLoading && (
            <View style={styles.lost}>
              <Lost onRetry={reload} />
            </View>
          )}
        </View>
        <Image source={uri ? { uri } : 'img-ampliro-entry'} resizeMode="contain" style={styles.picture} />
        <View style={styles.menu}>
          {menu.map(({ title, route }) => (
            <Pressable
              key={route}
              name={route}
              onPress={() => AppRouteNavigate(route, { message })}
              style={styles.item}
            >
              <Text bold text={title} />
              <Icon name="kv-arrow-right" size={moderateScale(18)} color={Color.skyBlue125} />
            </Pressable>
          ))}
        </View>
      </ScrollView>
      <Footer>
        <Text bold center text="referral.descShare" />
        <Button
          {...shareButton}
          title="referral.buttonShareEntry"
          icon="kv-share-white"
          iconSize={18}
          style={styles.button}
        />
        <Button
          transparent
          name="ReferralQrBtn"
          title="referral.buttonQr"
          icon="kv-qr-btn"
          iconSize={18}
          disabled={!shareUrl}
          onPress={() => AppRouteNavigate('REFERRALQRCODE', { shareUrl, message })}
          style={styles.button}
        />
      </Footer>
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.skyBlue125 },
  content: { flexGrow: 1, gap: xs, paddingHorizontal: m, paddingBottom: s },
  header: { gap: xs, minHeight: moderateScale(84) },
  lost: { borderRadius: s, backgroundColor: Color.white },
  subtitle: { lineHeight: moderateScale(22) },
  // It takes the height that is left, so that the menu stays in view on a short phone.
  picture: { flex: 1, alignSelf: 'center', width: width * 0.86, minHeight: moderateScale(120) },
  menu: { flexDirection: 'row', gap: xs },
  item: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: moderateScale(48),
    paddingLeft: s,
    paddingRight: xs,
    borderRadius: s,
    backgroundColor: Color.white,
  },
  button: { height: moderateScale(48) },
});
