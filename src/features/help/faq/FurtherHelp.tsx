import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, Icon, Image, METRICS, moderateScale, sheet, Text, useScreenCalls, type PictureKey } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { useSwitch } from '@/features/settings/switches';
import { openSimCardEntry } from '@/features/simRequest/entry';
import { isBuyingStopped } from '@/features/startSettings/lineStanding';
import type { TextKey } from '@/languages/types';
import { isAndroid } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';

type CardProps = { name: string; picture: PictureKey; title: TextKey; desc: TextKey; onPress: () => unknown };

/** The network check and the SIM's replacement, for those who may use them. */
export function FurtherHelp() {
  const { ask } = useScreenCalls();
  const isOpen = useAppSelector(state => state.profile.isActivated && !isBuyingStopped(state));
  const mayReplaceSim = useSwitch('REQUEST_NEW_SIMCARD_ACTIVE_USER');
  if (!isOpen || !(isAndroid || mayReplaceSim)) return null;

  return (
    <View style={styles.block}>
      <Text role="heading" md bold text="faq.text.otherHelp" />
      {isAndroid && (
        <HelpCard
          name="NetworkCheckCard"
          picture="img-check-network"
          title="faq.checkNetwork.title"
          desc="faq.checkNetwork.desc"
          onPress={() => {
            Analytic.onPressHelpCekJaringan();
            AppRouteNavigate('SPEEDTEST');
          }}
        />
      )}
      {mayReplaceSim && (
        <HelpCard
          name="ChangeSimCard"
          picture="img-change-sim"
          title="faq.changeSIM.title"
          desc="faq.changeSIM.desc"
          onPress={() => ask(openSimCardEntry())}
        />
      )}
    </View>
  );
}

const HelpCard = ({ name, picture, title, desc, onPress }: CardProps) => (
  <Card name={name} onPress={onPress} contentStyle={styles.card}>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <View style={styles.words}>
      <Text bold text={title} />
      <Text caption lg color={Color.grey75} text={desc} style={styles.desc} />
    </View>
    <Icon name="kv-arrow-right" size={24} color={Color.grey75} />
  </Card>
);

const styles = sheet({
  block: { gap: METRICS.gutter.xs },
  card: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.s, padding: METRICS.gutter.s },
  picture: { width: moderateScale(56), height: moderateScale(56) },
  words: { flex: 1, gap: METRICS.gutter.xxxs },
  desc: { lineHeight: moderateScale(17) },
});
