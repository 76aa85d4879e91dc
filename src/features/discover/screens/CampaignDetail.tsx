import { useState } from 'react';
import { Animated, View } from 'react-native';
import {
  Button,
  Color,
  Html,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Text,
  Theme,
  useFocus,
  useInsets,
  useNavBarSize,
  useScreenCalls,
  useScrolled,
  width,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { clearCampaignDetail, setCampaignDetail } from '@/store/slices/campaign';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import type { Thunk } from '@/store/types';
import { openDestination } from '../campaigns/opening';
import { isListed, pageOf } from '../campaigns/page';

declare module '@/navigation/routes' {
  interface RouteParams {
    CAMPAIGNDETAIL: { navigateCardingLandingPage?: (card: InsightLatestItem, send: (step: Thunk) => void) => unknown };
  }
}

export function CampaignDetail({ navigation, route: { params } }: ScreenProps<'CAMPAIGNDETAIL'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { send } = useScreenCalls();
  const stored = useAppSelector(state => state.campaign.detail);
  // Leaving clears the record while the page still slides out, and so does leaving a campaign that was opened above.
  const [campaign] = useState(stored);
  useFocus(() => dispatch(setCampaignDetail(campaign)));
  const { scrolled, onScroll } = useScrolled();
  const bar = useNavBarSize();
  const { bottom: paddingBottom } = useInsets();

  function open(shown: NonNullable<typeof campaign>) {
    if (!navigation.isFocused()) return;
    if (isListed(shown)) send(openDestination(shown));
    else params?.navigateCardingLandingPage?.(shown, send);
  }

  function goBack() {
    if (!navigation.isFocused()) return;
    dispatch(clearCampaignDetail());
    navigation.goBack();
  }

  if (!campaign) {
    return (
      <View testID="screen-CampaignDetail" style={styles.page}>
        <NavBar onPressLeft={goBack} />
      </View>
    );
  }

  const { title, picture, endDate, description, button, colour } = pageOf(campaign, language);
  const opacity = scrolled.interpolate({ inputRange: [0, 100], outputRange: [0, 1], extrapolate: 'clamp' });

  return (
    <View testID="screen-CampaignDetail" style={styles.page}>
      <ScrollView onScroll={onScroll} contentContainerStyle={{ paddingBottom }}>
        <View style={styles.banner}>
          <Image source={{ uri: picture }} imgWidth={width} />
        </View>
        <View style={[styles.card, styles.header]}>
          <Text lg bold role="heading" translate={false}>
            {title}
          </Text>
          {!!endDate && (
            <View style={styles.endDate}>
              <Text caption lg color={Color.grey75} text="campaign.endDate" />
              <Text caption lg bold translate={false}>
                {endDate}
              </Text>
            </View>
          )}
        </View>
        <View style={styles.card}>
          <Text md bold role="heading" translate={false}>
            Description
          </Text>
          {!!description && <Html html={description} selectable baseStyle={styles.description} />}
          <Button
            name="CampaignContinue"
            {...(button ? { title: button, translate: false } : { title: 'button.continue' })}
            onPress={() => open(campaign)}
            style={styles.button}
          />
        </View>
      </ScrollView>
      <Animated.View style={[styles.barGround, { height: bar.height, opacity }]} />
      <NavBar absolute title="Detail" translate={false} color={colour} onPressLeft={goBack} />
    </View>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  banner: { minHeight: moderateScale(120), backgroundColor: Theme.primary() },
  card: { gap: xs, marginHorizontal: s, marginTop: s, padding: s, borderRadius: s, backgroundColor: Color.white },
  header: { marginTop: -s },
  endDate: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: xs },
  description: { lineHeight: moderateScale(21) },
  button: { marginTop: xs, paddingHorizontal: s },
  barGround: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Theme.primary() },
});
