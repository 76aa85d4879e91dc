import { View } from 'react-native';
import { Color, Loaded, NavBar, sheet } from '@/components';

export function RewardUnavailable({ onBack, onRetry }: { onBack: () => void; onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <NavBar title="loyalty.header.detailReward" onPressLeft={onBack} />
      <Loaded form="page" load={{ isLoading: false, isLost: true, reload: onRetry }} />
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
});
