import { View } from 'react-native';
import { Color, Image, METRICS, NavBar, Overlay, ScrollView, sheet, Text, Theme, useInsets } from '@/components';
import { isIos } from '@/libraries';

type Props = { modalVisible?: boolean; testPosition?: number; progress?: number; onRequestClose?: () => void };

/** Shown while a speed test runs. */
export function PopupSpeedTest({ modalVisible = false, testPosition = 0, progress = 0, onRequestClose }: Props) {
  const { top, bottom } = useInsets();
  const close = () => onRequestClose?.();
  return (
    <Overlay visible={modalVisible} placement="fill" animation="fade" onRequestClose={close}>
      <View testID="SpeedTestRunning" style={[styles.ground, { paddingTop: isIos ? 0 : top, paddingBottom: bottom }]}>
        <NavBar white onPressRight={close} />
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
      </View>
    </Overlay>
  );
}

const { s, m } = METRICS.gutter;

const styles = sheet({
  ground: { flex: 1, backgroundColor: Theme.primary() },
  content: { flexGrow: 1, justifyContent: 'space-evenly', gap: m },
  words: { gap: s, paddingHorizontal: m },
  scene: { alignItems: 'center', justifyContent: 'center' },
  backdrop: { width: '100%', aspectRatio: 375 / 340 },
  dial: { position: 'absolute', width: '70%', height: '70%' },
});
