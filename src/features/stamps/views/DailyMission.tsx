import { View } from 'react-native';
import { METRICS, sheet } from '@/components';
import type { Language } from '@/languages/types';
import type { KstampMissionCategory } from '@/store/slices/kstamp';
import { CardKStamp } from './CardKStamp';
import { HeaderTitle } from './HeaderTitle';
import { TermsKStamp } from './TermsKStamp';

type Props = {
  lang: Language;
  mission: KstampMissionCategory[];
  featureKstamp: boolean;
  onPressGame: (category: string) => unknown;
  setValuePopUpInsufficient: () => unknown;
};

export function DailyMission({ lang, mission, featureKstamp, onPressGame, setValuePopUpInsufficient }: Props) {
  return (
    <View style={styles.page}>
      {featureKstamp && (
        <View style={styles.terms}>
          <TermsKStamp type="terms" onPressTerms={setValuePopUpInsufficient} />
        </View>
      )}
      <HeaderTitle titleParent="kStamp.headerCard.mission.parent" titleChild="kStamp.headerCard.mission.child" />
      <View style={styles.cards}>
        {(mission.length > 0 ? mission : [undefined, undefined]).map((entry, at) => (
          <CardKStamp key={at} type="mission" mission={entry} lang={lang} onPressGame={onPressGame} />
        ))}
      </View>
    </View>
  );
}

const { xs, s, l } = METRICS.gutter;

const styles = sheet({
  page: { paddingBottom: l },
  terms: { paddingTop: s, paddingHorizontal: s },
  cards: { gap: xs, paddingHorizontal: s },
});
