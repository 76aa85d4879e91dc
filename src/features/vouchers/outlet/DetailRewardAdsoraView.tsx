import { View } from 'react-native';
import { Button, Color, METRICS, moderateScale, NavBar, ScrollView, sheet, Text, useInsets } from '@/components';
import { dayOrDash, wordsIn, type Words } from '@/features/loyalty/rewardPage/parts';
import type { Language } from '@/languages/types';
import { CardRewardAdsora } from '../views/CardRewardAdsora';

type Props = {
  lang: Language;
  profile: { name: string };
  dataReward: { title: Words; image: string; usageEndDate: string };
  goBack: () => unknown;
  /** When it was used. */
  usedAt?: string;
  /** Opens the sheet for the outlet's code. */
  hanlderOpenModal?: () => unknown;
  /** Opens the reward's page on the ads platform. */
  onPressPage?: () => unknown;
};

export function DetailRewardAdsoraView({ lang, profile, dataReward, usedAt, goBack, ...presses }: Props) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  return (
    <View testID="screen-DetailRewardAdsora" style={styles.page}>
      <NavBar title="navbar.detailReward" onPressRight={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text h3 role="heading" text="loyalty.adsora.greating" params={{ name: profile.name }} />
        <CardRewardAdsora
          title={wordsIn(lang, dataReward.title)}
          validity={dayOrDash(dataReward.usageEndDate, lang)}
          image={dataReward.image}
          usedAt={usedAt}
        />
      </ScrollView>
      {!usedAt && (
        <View style={[styles.buttons, { paddingBottom }]}>
          <Button
            name="EnterOutletCode"
            title="loyalty.adsora.enterOutletCode"
            onPress={presses.hanlderOpenModal}
            style={styles.button}
          />
          {presses.onPressPage && (
            <Button
              transparent
              name="OpenRewardPage"
              title="loyalty.adsora.button.openPage"
              onPress={presses.onPressPage}
              style={styles.button}
            />
          )}
        </View>
      )}
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  content: { gap: s, paddingTop: xs, paddingBottom: s, paddingHorizontal: m },
  buttons: { gap: moderateScale(12), paddingTop: xs, paddingHorizontal: m },
  button: { height: moderateScale(48) },
});
