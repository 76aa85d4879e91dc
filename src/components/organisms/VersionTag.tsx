import { Text, View } from 'react-native';
import { sheet, Theme } from '@/components/theme';

/** Plain platform text: it shows before the fonts and the store are ready. */
export function VersionTag({ version = '', dark = false }: { version?: string; dark?: boolean }) {
  return (
    <View style={styles.block}>
      <Text style={[styles.version, dark && styles.dark]}>{version}</Text>
    </View>
  );
}

const styles = sheet({
  block: { alignItems: 'center', justifyContent: 'center' },
  version: { textAlign: 'center', color: Theme.light },
  dark: { color: Theme.dark },
});
