import { View } from 'react-native';
import { Color, FullPageModal, Image, METRICS, ScrollView, sheet, Text, Theme } from '@/components';

type Props = { modalVisible?: boolean; testPosition?: number; progress?: number; onRequestClose?: () => void };

/** Shown while a speed test runs. */
export function PopupSpeedTest({ modalVisible = false, testPosition = 0, progress = 0, onRequestClose }: Props) {
  return (
    <FullPageModal
      white
      visible={modalVisible}
      ground={Theme.primary()}
      testID="SpeedTestRunning"
      onClose={onRequestClose}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.words}>
          <Text h3 bold center color={Color.white} text="speedTest.waitingMessage" />
          <Text
            md
            bold
            center
            color={Color.white}
            text={testPosition === 0 ? 'speedTest.downloading' : 'speedTest.uploading'}
            params={{ percent: progress }}
          />
        </View>
        <View style={styles.scene}>
          <Image source="img-speedtest-bg" resizeMode="contain" style={styles.backdrop} />
          <Image source="img-speedtest-waiting" resizeMode="contain" style={styles.dial} />
        </View>
      </ScrollView>
    </FullPageModal>
  );
}

const { s, m } = METRICS.gutter;

const styles = sheet({
  content: { flexGrow: 1, justifyContent: 'space-evenly', gap: m },
  words: { gap: s, paddingHorizontal: m },
  scene: { alignItems: 'center', justifyContent: 'center' },
  backdrop: { width: '100%', aspectRatio: 375 / 340 },
  dial: { position: 'absolute', width: '70%', height: '70%' },
});
