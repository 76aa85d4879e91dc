import { View } from 'react-native';
import { Button, Color, FailureNotice, NavBar, sheet } from '@/components';

export function RewardUnavailable({ onBack, onRetry }: { onBack: () => void; onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <NavBar title="loyalty.header.detailReward" onPressLeft={onBack} />
      <FailureNotice testID="RewardFailed">
        <Button name="RewardRetry" title="button.tryAgain" onPress={onRetry} />
      </FailureNotice>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
});
