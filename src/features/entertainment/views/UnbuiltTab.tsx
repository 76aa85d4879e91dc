import { View } from 'react-native';
import { moderateScale, sheet, useFocus } from '@/components';
import { HostStub } from '@/components/stubs';
import type { RouteName } from '@/navigation/routes';
import { useDashboardBarHeight } from '@/features/dashboard/barHeight';
import { useDashboard } from '@/features/dashboard/context';

/** Stands for a tab that is not built yet. It switches swiping on, without which the tab bar would be dead. */
export function UnbuiltTab({ name, route }: { name: string; route: RouteName }) {
  const { setSwipeEnabled } = useDashboard();
  useFocus(() => setSwipeEnabled(route, true));
  return (
    <View style={[styles.page, { marginTop: useDashboardBarHeight() }]}>
      <HostStub name={name} hasBar={false} />
    </View>
  );
}

const corner = moderateScale(16);

const styles = sheet({
  page: { flex: 1, overflow: 'hidden', borderTopLeftRadius: corner, borderTopRightRadius: corner },
});
