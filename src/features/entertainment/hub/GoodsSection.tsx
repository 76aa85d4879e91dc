import { View } from 'react-native';
import { Color, List, Loaded, METRICS, moderateScale, sheet, Skeleton, width, type LoadState } from '@/components';
import { CardNonTelco } from '@/features/catalogue/goods/CardNonTelco';
import { useSwitch } from '@/features/settings/switches';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { HubHeader } from '../views/CardItemKtainment';
import type { HubPresses } from './presses';

const heading = {
  sectionTitle: { en: 'Merchandise + Free Quota', id: 'Merchandise + Bonus Kuota' },
  actionTitle: { en: 'See All', id: 'Lihat Semua' },
  isShowAction: true,
  sectionPrefix: 'non_telco',
  sectionRoute: 'NONTELCOSHOP',
};

function Placeholder() {
  return (
    <View style={styles.placeholder}>
      <Skeleton width="100%" height={moderateScale(130)} radius={10} />
      <Skeleton width="90%" height={moderateScale(14)} radius={6} />
      <Skeleton width="60%" height={moderateScale(14)} radius={6} />
      <Skeleton width="50%" height={moderateScale(18)} radius={6} />
    </View>
  );
}

export function GoodsSection({ presses, load }: { presses: HubPresses; load: LoadState }) {
  const lang = useLanguage();
  const items = Object.values(useAppSelector(state => state.nontelco.listNonTelcoItem));
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const loyaltyTieringStatus = useSwitch('LOYALTY_TIERING');

  if (load.isEmpty) return null;
  return (
    <View testID="Hub-goods">
      <HubHeader isFree data={heading} lang={lang} onPress={presses.onPressSectionAction} />
      <Loaded
        load={load}
        placeholder={
          <View style={[styles.row, styles.placeholders]}>
            <Placeholder />
            <Placeholder />
            <Placeholder />
          </View>
        }
      >
        <List
          horizontal
          showsHorizontalScrollIndicator={false}
          data={items}
          keyExtractor={({ id }) => String(id)}
          contentContainerStyle={styles.row}
          renderItem={({ item }) => (
            <CardNonTelco
              isCardOnKtainment
              data={item}
              language={lang}
              loyalty={loyalty}
              loyaltyTieringStatus={loyaltyTieringStatus}
              onPressCardNonTelco={presses.onPressCardNonTelco}
            />
          )}
        />
      </Loaded>
    </View>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  row: { gap: moderateScale(12), paddingHorizontal: s, paddingVertical: xs },
  placeholders: { flexDirection: 'row', overflow: 'hidden' },
  placeholder: {
    gap: xs,
    width: width / 2 - moderateScale(32),
    minHeight: moderateScale(264),
    padding: xs,
    borderRadius: moderateScale(10),
    backgroundColor: Color.white,
  },
});
