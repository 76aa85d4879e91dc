import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button, Color, FullPageModal, METRICS, moderateScale, ScrollView, sheet, Text } from '@/components';
import type { Language, TextKey } from '@/languages/types';
import { getSignalColor, kbpsToMbps } from '../speedTest/rating';
import { judgedChecks, problemsOf, type SpeedTestResult } from '../speedTest/result';

type Props = Partial<SpeedTestResult> & {
  modalVisible?: boolean;
  lang?: Language;
  /** Whether the result can be reported in the live chat. */
  isMQAToLiveChat?: boolean;
  isLiveChat?: boolean;
  onPressRetest?: () => unknown;
  onPressReport?: () => unknown;
  onRequestClose?: () => void;
};

function Signal({ signalColor = getSignalColor(0), signalTitle, networkTechnology }: Props) {
  return (
    <View style={[styles.card, styles.signal]}>
      <View style={styles.bars}>
        {signalColor.map((backgroundColor, index) => (
          <View key={index} style={[styles.bar, { backgroundColor, height: (index + 1) * METRICS.gutter.xs }]} />
        ))}
      </View>
      <View style={[styles.fact, styles.share]}>
        <View style={styles.label}>
          <Text color={Color.grey75} text="speedTest.signal" />
          <Text bold translate={false}>
            {networkTechnology}
          </Text>
        </View>
        {!!signalTitle && <Text h3 bold text={signalTitle} />}
      </View>
    </View>
  );
}

function Fact({ label, isShare, children }: { label: TextKey; isShare?: boolean; children: ReactNode }) {
  return (
    <View style={[styles.fact, isShare && styles.share]}>
      <Text color={Color.grey75} text={label} />
      <Text md bold translate={false}>
        {children}
      </Text>
    </View>
  );
}

function Actions({ isMQAToLiveChat, isLiveChat, onPressRetest, onPressReport, onRequestClose }: Props) {
  const retest = <Button key="retest" transparent title="speedTest.btnRetest" onPress={() => onPressRetest?.()} />;
  const report = <Button key="report" title="speedTest.btnReportMiora" onPress={() => onPressReport?.()} />;
  const back = <Button key="back" title="speedTest.btnBack" onPress={() => onRequestClose?.()} />;
  if (!isMQAToLiveChat) return [retest, back];
  return isLiveChat ? [report, retest] : [retest, report];
}

export function PopupSpeedTestResult(props: Props) {
  const { modalVisible = false, summary = [], lang = 'id', location } = props;
  const [, download, upload, latency] = summary.map(({ value }) => value);
  const problems = problemsOf(summary, lang);

  return (
    <FullPageModal
      testID="SpeedTestResult"
      title="speedTest.networkTestResult"
      visible={modalVisible}
      onClose={props.onRequestClose}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Signal {...props} />
        <View style={[styles.card, styles.speeds]}>
          <Fact isShare label="speedTest.download">{`${kbpsToMbps(download ?? 0)} Mbps`}</Fact>
          <Fact isShare label="speedTest.upload">{`${kbpsToMbps(upload ?? 0)} Mbps`}</Fact>
        </View>
        <View style={styles.card}>
          <Fact label="speedTest.latency">{`${latency ?? 0} ms`}</Fact>
          <Fact label="speedTest.location">{location}</Fact>
          <View style={styles.fact}>
            <Text color={Color.grey75} text="speedTest.detail" />
            {judgedChecks(summary).map(({ message }) => (
              <Text key={message} text={message} />
            ))}
          </View>
          {problems ? (
            <Text bold text="speedTest.summaryBad" params={{ problems }} style={styles.conclusion} />
          ) : (
            <Text bold text="speedTest.summaryGood" style={styles.conclusion} />
          )}
        </View>
        <Actions {...props} />
      </ScrollView>
    </FullPageModal>
  );
}

const { xxxs, xs, s, m, xl } = METRICS.gutter;

const styles = sheet({
  content: { gap: s, paddingHorizontal: m, paddingTop: xs, paddingBottom: xl },
  card: { gap: s, padding: s, borderRadius: moderateScale(16), backgroundColor: Color.grey15 },
  signal: { flexDirection: 'row', alignItems: 'center', gap: m },
  bars: { flexDirection: 'row', alignItems: 'flex-end', gap: xxxs },
  bar: { width: moderateScale(10), borderRadius: moderateScale(3) },
  speeds: { flexDirection: 'row' },
  fact: { gap: xxxs },
  share: { flex: 1 },
  label: { flexDirection: 'row', gap: xxxs },
  conclusion: { lineHeight: moderateScale(20) },
});
