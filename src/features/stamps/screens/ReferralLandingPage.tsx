import { View } from 'react-native';
import {
  Button,
  Color,
  Image,
  Lost,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Text,
  useInsets,
  useLoad,
  useScreenCalls,
  width,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { readStringParams } from '@/utils/texts';
import { claimBonus, validateReferralCode } from '../referral/steps';

export function ReferralLandingPage({ navigation }: ScreenProps) {
  const language = useLanguage();
  const content = useAppSelector(state => state.referral.cmsContent);
  const check = useLoad(
    validateReferralCode(() => {
      check.reload();
    }),
    // The page's button gives way during a load.
    { renews: false },
  );
  const { data: benefit, isRunning, reload } = check;
  const { ask } = useScreenCalls();
  const marginBottom = useInsets().bottom + METRICS.gutter.m;
  const bar = <NavBar white onPressRight={() => navigation.goBack()} />;
  if (!content) {
    return (
      <View testID="screen-ReferralLandingPage" style={styles.page}>
        {bar}
        {!isRunning && (
          <View style={styles.lost}>
            <Lost onRetry={reload} />
          </View>
        )}
      </View>
    );
  }

  const hasEnded = content.is_expired === '1';
  const textOf = (stem: string) => content[`${stem}_${language}`];
  const packageName = benefit ? benefit[`name_${language}`] : textOf('gimmick_message');
  const lines = hasEnded ? undefined : 2;
  const claim = hasEnded ? 'roduz.choosePackages.navbar' : 'roduz.choosePackages.button.claimBonus';

  return (
    <View testID="screen-ReferralLandingPage" style={styles.page}>
      {bar}
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text translate={false} role="heading" h2 center color={Color.white} numberOfLines={lines}>
          {hasEnded ? readStringParams({ packageName }, textOf('referral_expired_title')) : textOf('refee_headline')}
        </Text>
        <Text translate={false} md center color={Color.white} numberOfLines={lines} style={styles.text}>
          {textOf(hasEnded ? 'referral_expired_desc' : 'refee_subheadline')}
        </Text>
        <Image
          source={{ uri: hasEnded ? content.referral_expired_image_mobile : content.refee_image_mobile }}
          resizeMode="contain"
          style={hasEnded ? styles.endedPicture : styles.picture}
        />
      </ScrollView>
      {/* The package page promises the bonus, so the check comes first. */}
      <Button
        white
        name="ClaimBonusBtn"
        title={isRunning ? 'label.pleaseWait' : claim}
        disabled={isRunning}
        onPress={() => ask(claimBonus())}
        style={[styles.button, { marginBottom }]}
      />
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.skyBlue125 },
  content: { flexGrow: 1, justifyContent: 'center', gap: xs, paddingHorizontal: m, paddingBottom: s },
  lost: { margin: m, borderRadius: s, backgroundColor: Color.white },
  text: { lineHeight: moderateScale(23) },
  picture: { width: width - 2 * m, height: width - 2 * m },
  endedPicture: { width: '100%', height: METRICS.window.height * 0.35, marginTop: s },
  button: { marginHorizontal: m },
});
