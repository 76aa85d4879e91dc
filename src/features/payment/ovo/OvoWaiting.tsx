import { View } from 'react-native';
import { Button, Color, FONTS, FormPage, Image, METRICS, sheet, StatusBarInk, Text, Theme, width } from '@/components';
import { useCountdown } from '@/features/auth/code/useCountdown';

const APPROVAL_MS = 30_000;

/** `onClose` is called by the button, and when the time is up. */
export function OvoWaiting({ onClose }: { onClose: () => void }) {
  const { time } = useCountdown({ startWith: APPROVAL_MS, onEnd: onClose });

  return (
    <View style={styles.screen}>
      <StatusBarInk color={Theme.dark} />
      <FormPage buttons={<Button title="button.ok" onPress={() => onClose()} />}>
        <View testID="OvoWaiting" style={styles.middle}>
          <Image source="img-loading-ovo" resizeMode="contain" style={styles.picture} />
          <Text h2 center role="timer" text="title.payment.ovoLoading" params={{ time }} style={styles.title} />
          <Text md center color={Color.grey100} text="text.payment.ovoLoading" style={styles.words} />
        </View>
      </FormPage>
    </View>
  );
}

const styles = sheet({
  screen: { flex: 1, backgroundColor: Theme.light },
  middle: { flexGrow: 1, justifyContent: 'center', gap: METRICS.gutter.s },
  picture: { alignSelf: 'center', width, height: Math.round((width * 2) / 3) },
  title: { fontVariant: ['tabular-nums'] },
  words: { lineHeight: FONTS.size.XXL },
});
