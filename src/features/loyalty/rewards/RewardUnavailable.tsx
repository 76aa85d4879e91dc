import { View } from 'react-native';
import { Color, Lost, NavBar, sheet } from '@/components';

export function RewardUnavailable({ onBack, onRetry }: { onBack: () => void; onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <NavBar title="loyalty.header.detailReward" onPressLeft={onBack} />
      <Lost form="page" onRetry={onRetry} />
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
});
