import { View } from 'react-native';
import { METRICS, moderateScale, sheet } from '@/components';
import { Caption, CloseCamera, DIMMED } from '@/features/activation/camera/parts';
import { Camera } from '@/libraries';

export function ScanBarcodeView({ onRead, onClose }: { onRead: (data: string) => void; onClose: () => void }) {
  return (
    <>
      <Camera flash="on" onCode={onRead} />
      <View style={styles.dimmed}>
        <Caption text="requestSimCard.activation.scanBarcode" style={styles.caption} />
      </View>
      <View style={styles.row}>
        <View style={styles.dimmed} />
        <View style={styles.window} />
        <View style={styles.dimmed} />
      </View>
      <View style={styles.dimmed} />
      <CloseCamera onPress={onClose} />
    </>
  );
}

const styles = sheet({
  dimmed: { flex: 1, justifyContent: 'flex-end', backgroundColor: DIMMED },
  caption: { marginBottom: METRICS.gutter.m },
  row: { flexDirection: 'row', height: 150 },
  window: { width: Math.min(300, moderateScale(300)) },
});
