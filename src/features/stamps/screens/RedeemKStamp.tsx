import { Analytic } from '@/analytics/Analytic';
import { Color, Loaded, ScrollView, sheet } from '@/components';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { KstampMerchandise } from '@/store/slices/kstamp';
import { useKstamp } from '../context';
import { stampReport } from '../reports';
import { TukarItem } from '../views/TukarItem';

export function RedeemKStamp() {
  const lang = useLanguage();
  const { special, colabs } = useAppSelector(state => state.kstamp.merchandise);
  const { merchandise, refreshing, onRefresh, setModalConfirmation } = useKstamp();

  function choose(item: KstampMerchandise, isLimited: boolean) {
    const report = isLimited ? Analytic.onPressKstampRedeemLimited : Analytic.onPressKstampRedeemCollabs;
    report({ ...stampReport(), item_name: item.merchandiseName[lang], item_value: item.redeemAmount });
    setModalConfirmation(item);
  }

  return (
    <ScrollView
      testID="RedeemKStamp"
      showsVerticalScrollIndicator={false}
      refreshing={refreshing}
      onRefresh={onRefresh}
      style={styles.page}
    >
      <Loaded form="page" load={merchandise} placeholder={<TukarItem isLoading lang={lang} />}>
        <TukarItem lang={lang} specialItem={special} collabsItem={colabs} onPressTrade={choose} />
      </Loaded>
    </ScrollView>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.white } });
