import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Image } from '@/components/controls/Image';
import { Text } from '@/components/controls/Text';
import { Color, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import { ScrollView } from './ScrollView';

export function FailureNotice({ testID = 'draw-failure', children }: { testID?: string; children?: ReactNode }) {
  return (
    <ScrollView testID={testID} style={styles.ground} contentContainerStyle={styles.content}>
      <Image source="img-popup-failed" resizeMode="contain" style={styles.picture} />
      <Text text="popup.title.default" role="heading" h3 bold center />
      <Text text="popup.desc.default" center color={Color.grey75} style={styles.desc} />
      <View style={styles.action}>{children}</View>
    </ScrollView>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  ground: { flex: 1, alignSelf: 'stretch', backgroundColor: Theme.light },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: xs, padding: m },
  picture: { width: moderateScale(200), height: moderateScale(170), marginBottom: s },
  desc: { lineHeight: moderateScale(21) },
  action: { alignSelf: 'stretch', marginTop: s },
});
