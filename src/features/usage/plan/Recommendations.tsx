import { View } from 'react-native';
import { List, Lost, METRICS, moderateScale, sheet, Skeleton, ViewSection, width, type LoadState } from '@/components';
import { CardBundle } from '@/features/catalogue/views/CardBundle';
import type { Language } from '@/languages/types';
import type { BundleItem } from '@/store/catalogueRecords';
import type { SettingSection } from '@/store/slices/dashboard';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import { RECOMMENDATION_PACKAGE } from '@/utils/constants/orders';

type HeaderProps = { section?: SettingSection; language: Language; onPress?: () => unknown };

export function SectionHeader({ section, language, onPress }: HeaderProps) {
  return (
    <ViewSection
      title={section?.sectionTitle[language]}
      isShowAction={section?.isShowAction}
      actionTitle={section?.actionTitle[language]}
      sectionPrefix={section?.sectionPrefix}
      onPress={() => onPress?.()}
      style={sectionHeader}
    />
  );
}

export type RecommendedPackages = LoadState & { data?: BundleItem[] };

type Props = {
  section: SettingSection;
  language: Language;
  packages: RecommendedPackages;
  loyalty?: LoyaltyProfile | null;
  loyaltyTieringStatus: boolean;
  onPressSeeAll: () => unknown;
  onPress: (item: BundleItem, isDetail: boolean) => unknown;
};

export function Recommendations({ section, language, packages, onPress, ...props }: Props) {
  if (packages.isLoading) {
    return (
      <View>
        <Skeleton width={moderateScale(160)} height={moderateScale(24)} style={sectionHeader} />
        <View style={[styles.cards, styles.waiting]}>
          <Skeleton width={CARD_WIDTH} height={CARD_HEIGHT} />
          <Skeleton width={CARD_WIDTH} height={CARD_HEIGHT} />
        </View>
      </View>
    );
  }
  const header = <SectionHeader section={section} language={language} onPress={props.onPressSeeAll} />;
  if (packages.isLost) {
    return (
      <View>
        {header}
        <Lost onRetry={packages.reload} />
      </View>
    );
  }
  if (!packages.data?.length) return null;

  return (
    <View testID="Recommendations">
      {header}
      <List
        horizontal
        showsHorizontalScrollIndicator={false}
        data={packages.data}
        keyExtractor={(_, index) => String(index)}
        style={styles.list}
        contentContainerStyle={[styles.cards, styles.roomForShadow]}
        renderItem={({ item }) => (
          <CardBundle
            isV2
            vOdazo={false}
            type={RECOMMENDATION_PACKAGE}
            data={item}
            loyalty={props.loyalty}
            loyaltyTieringStatus={props.loyaltyTieringStatus}
            activeLanguage={language}
            onPress={() => onPress(item, false)}
            onPressDetail={() => onPress(item, true)}
          />
        )}
      />
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;
const CARD_WIDTH = width - moderateScale(105);
const CARD_HEIGHT = moderateScale(140);

export const sectionHeader = { marginHorizontal: s, marginTop: m, marginBottom: moderateScale(10) };

const styles = sheet({
  list: { marginTop: -xs, marginBottom: -s },
  cards: { paddingLeft: s, paddingRight: xs },
  roomForShadow: { paddingTop: xs, paddingBottom: s },
  waiting: { flexDirection: 'row', gap: xs, overflow: 'hidden' },
});
