import { useState, type ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, Skeleton, Text, useTransition, ViewSection } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import type { Language } from '@/languages/types';
import { unfocusable } from '@/libraries';
import type { SettingSection } from '@/store/slices/dashboard';
import { HUB_INSET, HUB_MARGIN, HUB_RADIUS } from './hubLook';
import { SectionChip } from './SectionChip';

export type KtainmentSubSection = {
  key: string;
  title: string;
  itemSection: ReactNode;
  onPressChip?: (key: string) => unknown;
};

type Props = {
  data?: Partial<SettingSection>;
  lang?: Language;
  section?: KtainmentSubSection[];
  /** What the section's missions give in a day. */
  kStamp?: number | null;
  isCompletedMission?: boolean;
  /** The missions are on their way, and their line keeps its place. */
  isLoadingStamps?: boolean;
  onPressSectionAction?: (sectionRoute: string, sectionPrefix: string, page: string) => unknown;
};

const CARD_WIDTH = METRICS.window.width - 2 * HUB_MARGIN;

/** The shown page gives the card its height; the others wait beside it. */
function Pages({ pages, shown }: { pages: KtainmentSubSection[]; shown: number }) {
  const position = useTransition(shown, { duration: 250, useNativeDriver: true });
  return (
    <View style={styles.pages}>
      {pages.map((page, at) => {
        const translateX = position.interpolate({
          inputRange: [at - 1, at, at + 1],
          outputRange: [CARD_WIDTH, 0, -CARD_WIDTH],
          extrapolate: 'clamp',
        });
        const isShown = at === shown;
        return (
          <Animated.View
            key={page.key}
            aria-hidden={!isShown}
            {...(!isShown && unfocusable)}
            style={[styles.page, !isShown && styles.waiting, { transform: [{ translateX }] }]}
          >
            {page.itemSection}
          </Animated.View>
        );
      })}
    </View>
  );
}

export function HubHeader({
  data = {},
  lang = 'id',
  page = '',
  isFree = false,
  onPress,
}: {
  data?: Partial<SettingSection>;
  lang?: Language;
  page?: string;
  /** It stands on the page, not in a card. */
  isFree?: boolean;
  onPress?: Props['onPressSectionAction'];
}) {
  if (!data.sectionTitle) return <Skeleton width={moderateScale(140)} height={moderateScale(22)} style={styles.bar} />;
  return (
    <ViewSection
      isBlack
      title={data.sectionTitle[lang]}
      actionTitle={data.actionTitle?.[lang]}
      isShowAction={data.isShowAction}
      sectionRoute={data.sectionRoute}
      sectionPrefix={data.sectionPrefix}
      subSectionPrefix={page}
      onPress={onPress}
      style={isFree && styles.free}
    />
  );
}

export function CardItemKtainment({
  data = {},
  lang = 'id',
  section = [],
  kStamp,
  isCompletedMission = false,
  isLoadingStamps = false,
  onPressSectionAction,
}: Props) {
  const [chosen, setChosen] = useState(0);
  const shown = Math.min(chosen, Math.max(section.length - 1, 0));

  return (
    <Card name={`Hub-${data.sectionPrefix}`} radius={HUB_RADIUS} style={styles.frame} contentStyle={styles.card}>
      <HubHeader data={data} lang={lang} page={section.at(shown)?.key} onPress={onPressSectionAction} />
      {section.length > 1 && (
        <View style={styles.chips}>
          {section.map(({ key, title, onPressChip }, at) => (
            <SectionChip
              key={key}
              name={`chip-${data.sectionPrefix}-${title || 'item'}`}
              title={title}
              isActive={at === shown}
              onPress={() => {
                setChosen(at);
                onPressChip?.(key);
              }}
              style={styles.chip}
            />
          ))}
        </View>
      )}
      {section.length > 0 && <Pages pages={section} shown={shown} />}
      {data.sectionDesc && (Number(kStamp) > 0 || isLoadingStamps) && (
        <View style={styles.footer}>
          <Text translate={false} caption md numberOfLines={1} color={Color.grey75} style={styles.description}>
            {data.sectionDesc[lang]}
          </Text>
          <View style={isLoadingStamps && styles.coming}>
            <AmountKstamp kStamp={kStamp ?? 0} isExpired={isCompletedMission} />
          </View>
        </View>
      )}
    </Card>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  frame: { marginHorizontal: HUB_MARGIN },
  card: { gap: moderateScale(12), paddingTop: xs, paddingBottom: s },
  bar: { marginHorizontal: HUB_INSET, marginVertical: moderateScale(9) },
  free: { marginHorizontal: HUB_MARGIN },
  chips: { flexDirection: 'row', gap: xs, marginHorizontal: HUB_INSET },
  chip: { flex: 1 },
  pages: { overflow: 'hidden' },
  page: { width: '100%', paddingHorizontal: HUB_INSET },
  waiting: { position: 'absolute', top: 0, left: 0 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: xs,
    maxWidth: CARD_WIDTH - 2 * HUB_INSET,
    paddingVertical: METRICS.gutter.xxxs,
    paddingLeft: moderateScale(12),
    paddingRight: METRICS.gutter.xxxs,
    borderRadius: moderateScale(16),
    backgroundColor: Color.grey15,
  },
  description: { flexShrink: 1 },
  coming: { opacity: 0 },
});
