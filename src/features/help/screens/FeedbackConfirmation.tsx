import { View } from 'react-native';
import { Button, Color, Image, METRICS, ScrollView, sheet, StatusBarInk, Text, Theme, useInsets } from '@/components';
import { AppRouteReset } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';

export function FeedbackConfirmation() {
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;
  const goHome = () => AppRouteReset({ routes: [{ name: isActivated ? 'DASHBOARD' : 'DASHBOARDIJOIN' }] });

  return (
    <View testID="screen-FeedbackConfirmation" style={styles.page}>
      <StatusBarInk color={Theme.dark} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
        <Image source="img-feedback-success" imgWidth={METRICS.window.width - 2 * METRICS.gutter.m} />
        <Text h2 bold center role="heading" text="feedback.confirmation.title" />
        <Text md center color={Color.grey75} text="feedback.confirmation.desc" />
        <Button title="button.backToDashboard" onPress={goHome} style={styles.button} />
      </ScrollView>
    </View>
  );
}

const { s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.light },
  content: { flexGrow: 1, justifyContent: 'center', gap: s, padding: m },
  button: { marginTop: s },
});
