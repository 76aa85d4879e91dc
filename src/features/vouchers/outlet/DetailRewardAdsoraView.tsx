import { View } from 'react-native';
import {
  Button,
  Color,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Text,
  useBottomClearance,
} from '@/components';
import type { Language } from '@/languages/types';
import { dayOrDash, wordsIn, type Words } from '../rewardPage/parts';
import { CardRewardAdsora } from '../views/CardRewardAdsora';

type Props = {
  lang: Language;
  profile: { name: string };
  dataReward: { title: Words; image: string; usageEndDate: string };
  goBack: () => unknown;
  /** Opens the reward's page on the ads platform, or else the sheet for the outlet's code. */
  hanlderOpenModal?: () => unknown;
  /** Opens that sheet where the main button leads to the page. */
  onPressUse?: () => unknown;
};

export function DetailRewardAdsoraView({ lang, profile, dataReward, goBack, hanlderOpenModal, onPressUse }: Props) {
  const paddingBottom = useBottomClearance(20) + METRICS.gutter.s;
  return (
    <View testID="screen-DetailRewardAdsora" style={styles.page}>
      <NavBar title="navbar.detailReward" onPressRight={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text h3 role="heading" text="loyalty.adsora.greating" params={{ name: profile.name }} />
        <CardRewardAdsora
          title={wordsIn(lang, dataReward.title)}
          validity={dayOrDash(dataReward.usageEndDate, lang)}
          image={dataReward.image}
        />
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom }]}>
        <Button
          name="OpenOutletPage"
          title="loyalty.adsora.enterOutletCode"
          disabled={!hanlderOpenModal}
          onPress={hanlderOpenModal}
          style={styles.button}
        />
        {onPressUse && (
          <Button
            transparent
            name="UseAtOutlet"
            title="loyalty.adsora.button.useNow"
            onPress={onPressUse}
            style={styles.button}
          />
        )}
      </View>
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
