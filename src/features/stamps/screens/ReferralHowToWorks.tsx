import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, NavBar, ScrollView, sheet, Text, useInsets } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { bonusInSentence, useShareButton } from '../referral/invitation';

declare module '@/navigation/routes' {
  interface RouteParams {
    REFERRALHOWTOWORKS: { message?: string };
  }
}

export function ReferralHowToWorks({ navigation, route }: ScreenProps<'REFERRALHOWTOWORKS'>) {
  const language = useLanguage();
  const bonus = useAppSelector(state => bonusInSentence(state.referral.cmsContent, language));
  const shareButton = useShareButton({ message: route.params?.message });
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;

  return (
    <View testID="screen-ReferralHowToWorks" style={styles.page}>
      <NavBar title="navbar.referralHowToWork" onPressLeft={() => navigation.goBack()} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
        {([1, 2, 3] as const).map(step => (
          <View key={step} style={styles.step}>
            <Image source={`img-referral-how-to-works-${step}`} resizeMode="contain" style={styles.picture} />
            <View style={styles.badge}>
              <Text translate={false} bold color={Color.white}>
                {step}
              </Text>
            </View>
            <Text md bold center role="heading" text={`referral.howToWorks.step${step}.title`} />
            <Text
              caption
              lg
              center
              color={Color.grey75}
              text={`referral.howToWorks.step${step}.desc`}
              params={{ bonus }}
              style={styles.text}
            />
          </View>
        ))}
        <Button {...shareButton} title="referral.buttonShare" icon="kv-share-white" iconSize={16} />
      </ScrollView>
    </View>
  );
}

const { xs, s, m, l } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  content: { gap: l, paddingTop: xs, paddingHorizontal: m },
  step: { alignItems: 'center', gap: xs },
  picture: { width: moderateScale(200), height: moderateScale(150) },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: l,
    height: l,
    marginTop: -m,
    borderWidth: 2,
    borderColor: Color.white,
    borderRadius: s,
    backgroundColor: Color.skyBlue125,
  },
  text: { lineHeight: moderateScale(19) },
});
