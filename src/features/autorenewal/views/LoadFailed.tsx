import { View } from 'react-native';
import { Button, Color, FailureNotice, sheet } from '@/components';

export function LoadFailed({ top = 0, onRetry }: { top?: number; onRetry: () => unknown }) {
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <FailureNotice testID="AutorenewalFailed">
        <Button name="AutorenewalRetry" title="button.tryAgain" onPress={onRetry} />
      </FailureNotice>
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.white } });
