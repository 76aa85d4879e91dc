import { Color, Loaded, ScrollView, sheet } from '@/components';
import { useSwitch } from '@/features/settings/switches';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { useKstamp } from '../context';
import { DailyMission as DailyMissionView } from '../views/DailyMission';

export function DailyMission() {
  const lang = useLanguage();
  const featureKstamp = useSwitch('KSTAMP_MISSION');
  const mission = useAppSelector(state => state.kstamp.mission);
  const { missions, navigateToKtainment, setPopUpInsufficient } = useKstamp();

  return (
    <ScrollView testID="DailyMission" showsVerticalScrollIndicator={false} style={styles.page}>
      <Loaded form="page" load={missions}>
        {() => (
          <DailyMissionView
            lang={lang}
            mission={mission}
            featureKstamp={featureKstamp}
            onPressGame={navigateToKtainment}
            setValuePopUpInsufficient={setPopUpInsufficient}
          />
        )}
      </Loaded>
    </ScrollView>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.white } });
