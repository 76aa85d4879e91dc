import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  ScrollView,
  sheet,
  Text,
  useInsets,
  useLoad,
  type LoadState,
} from '@/components';
import { PAGE_MARGIN } from '@/features/receipts/StatusPage';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { removeTagsHTML } from '@/utils/html';
import type { PickupGuide } from '../../actions';

type PageProps = { name: string; load: LoadState; onClose(): void; children: ReactNode };

export function GuidePage({ name, load, onClose, children }: PageProps) {
  const { bottom: paddingBottom } = useInsets();
  return (
    <View testID={`screen-${name}`} style={styles.page}>
      <NavBar onPressRight={() => onClose()} />
      <Loaded form="page" load={load}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.list, { paddingBottom }]}>
          {children}
        </ScrollView>
      </Loaded>
    </View>
  );
}

type SectionProps = { title?: string; markup?: string | null; isOpen?: boolean; onPress?: () => void };

export function GuideSection({ title, markup, isOpen = true, onPress }: SectionProps) {
  const heading = (
    <>
      <Text bold md translate={false} style={styles.title}>
        {title}
      </Text>
      <Icon name={onPress && isOpen ? 'kv-arrow-up' : 'kv-arrow-down'} size={FONTS.size.M} color={Color.grey75} />
    </>
  );
  return (
    <View>
      {onPress ? (
        <Pressable aria-expanded={isOpen} hitSlop={0} onPress={onPress} style={styles.row}>
          {heading}
        </Pressable>
      ) : (
        <View style={styles.row}>{heading}</View>
      )}
      {isOpen && (
        <Text testID="GuideSteps" translate={false} color={Color.grey100} style={styles.steps}>
          {removeTagsHTML(markup).trim()}
        </Text>
      )}
    </View>
  );
}

type PickupProps = { name: string; request: Thunk<PickupGuide[]>; onClose(): void };

export function PickupGuidePage({ name, request, onClose }: PickupProps) {
  const language = useLanguage();
  const load = useLoad(request);
  const title = transformText('paymentConfirmation.success.pickupGuide', language);
  return (
    <GuidePage name={name} load={load} onClose={onClose}>
      {load.data?.map((guide, index) => (
        <GuideSection key={index} title={title} markup={guide[`desc_${language}`]} />
      ))}
    </GuidePage>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  list: { paddingHorizontal: PAGE_MARGIN },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    minHeight: moderateScale(50),
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
  },
  title: { flex: 1 },
  steps: { paddingVertical: METRICS.gutter.s, lineHeight: moderateScale(24) },
});
