import { View } from 'react-native';
import { Button, Color, FormPage, Image, METRICS, moderateScale, sheet, StatusBarInk, Text, Theme } from '@/components';

export function ReloadActivation({ onPress }: { onPress?: () => void }) {
  return (
    <View testID="ReloadActivation" style={styles.page}>
      <StatusBarInk color={Theme.dark} />
      <FormPage buttons={<Button title="button.tryAgain" onPress={() => onPress?.()} />}>
        <View style={styles.middle}>
          <Image source="img-activation-reload" imgWidth={moderateScale(240)} />
          <Text h3 center role="heading" text="activation.text.reloadTitle" />
          <Text center color={Color.grey75} text="activation.text.reloadSubtitle" style={styles.text} />
        </View>
      </FormPage>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: METRICS.gutter.s },
  text: { lineHeight: moderateScale(20) },
});
