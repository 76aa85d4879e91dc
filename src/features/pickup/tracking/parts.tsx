import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Button,
  Color,
  Icon,
  Image,
  Loaded,
  METRICS,
  moderateScale,
  Pressable,
  ScrollView,
  sheet,
  Text,
  useInsets,
  type ContentIconKey,
  type GlyphName,
  type LoadState,
} from '@/components';
import type { TextKey } from '@/languages/types';
import { RAISED_CARD, TrackStatusItem } from '../views/TrackStatusItem';
import type { TrackingStep } from './records';

export type TimelineProps = {
  displayTrackingList?: TrackingStep[];
  stepsLoad?: LoadState;
  refreshing?: boolean;
  onPullRefresh?: () => void;
  handleModalTrackingGuide?: () => void;
};

export function TrackingScroll({
  refreshing = false,
  onPullRefresh,
  children,
}: TimelineProps & { children: ReactNode }) {
  const paddingBottom = useInsets().bottom + gutter.m;
  return (
    <ScrollView
      refreshing={refreshing}
      onRefresh={() => onPullRefresh?.()}
      contentContainerStyle={[styles.content, { paddingBottom }]}
    >
      {children}
    </ScrollView>
  );
}

export const Label = ({ text }: { text: TextKey }) => <Text md bold role="heading" text={text} style={styles.label} />;

type RowProps = { testID: string; logo?: ContentIconKey; glyph?: GlyphName; onPress?: () => void; children: ReactNode };

export function RaisedRow({ testID, logo, glyph, onPress, children }: RowProps) {
  return (
    <Pressable testID={testID} onPress={() => onPress?.()} style={styles.row}>
      {logo && <Image contentIcon source={logo} style={styles.logo} />}
      <View style={styles.middle}>{children}</View>
      {glyph && <Icon name={glyph} size={moderateScale(22)} color={Color.skyBlue125} />}
    </Pressable>
  );
}

export function GuideLink({ onPress }: { onPress?: () => void }) {
  return (
    <Pressable testID="TrackingGuideLink" onPress={() => onPress?.()} style={styles.link}>
      <Text underline color={Color.grey75} text="title.track.trackingGuide" />
    </Pressable>
  );
}

export const ChatButton = ({ onPress }: { onPress?: () => void }) => (
  <View style={styles.footer}>
    <Button title="button.liveChat" onPress={() => onPress?.()} />
  </View>
);

export const KNOWN: LoadState = { isLoading: false, isLost: false, reload() {} };

export function Timeline({ displayTrackingList: steps = [], stepsLoad = KNOWN }: TimelineProps) {
  return (
    <>
      <Label text="title.track.trackingStatus" />
      <Loaded load={{ ...stepsLoad, isEmpty: steps.length === 0 }} empty="text.track.nothingReported">
        {steps.map((step, index) => (
          <TrackStatusItem
            key={index}
            date={step?.date}
            message={step?.message}
            isSelected={index === 0}
            isLastItem={index === steps.length - 1}
          />
        ))}
      </Loaded>
    </>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  content: { flexGrow: 1, paddingHorizontal: gutter.m },
  label: { marginTop: gutter.m, marginBottom: moderateScale(12) },
  row: {
    ...RAISED_CARD,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    padding: moderateScale(12),
  },
  logo: { width: moderateScale(40), height: moderateScale(40) },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  link: { alignSelf: 'flex-start', marginTop: gutter.s },
  footer: { flexGrow: 1, justifyContent: 'flex-end', marginTop: gutter.m },
});
