import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { RequestEvent } from '@/api/requestLog';
import { Color, Icon, List, Overlay, Pressable, sheet, Text, type Glyph } from '@/components';
import { useNetworkLog } from '../networkLog';

function MenuButton({ name, glyph, label, onPress }: { name: string; glyph: Glyph; label?: string; onPress(): void }) {
  return (
    <Pressable name={name} onPress={onPress} style={styles.button}>
      <Icon name={glyph} size={20} color={Color.white} />
      <Text bold color={Color.white} translate={false}>
        {label}
      </Text>
    </Pressable>
  );
}

function RequestRow({ request: { step, method, url, httpStatus, elapsed } }: { request: RequestEvent }) {
  const hasFailed = step === 'RESPERR' || (httpStatus ?? 0) >= 400;
  const outcome = step === 'REQ' ? '…' : `${httpStatus ?? (hasFailed ? 'failed' : 'done')} · ${elapsed} ms`;
  return (
    <View style={styles.row}>
      <Text bold color={hasFailed ? Color.red : Color.black} translate={false}>{`${method} · ${outcome}`}</Text>
      <Text selectable color={Color.grey75} translate={false}>
        {url}
      </Text>
    </View>
  );
}

export function NetworkLogger() {
  const requests = useNetworkLog();
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [isViewerOpen, setViewerOpen] = useState(false);
  const closeViewer = () => setViewerOpen(false);

  return (
    <View style={styles.floating}>
      {isMenuOpen && (
        <MenuButton
          name="network-log-open"
          glyph="kv-wifi"
          label="Network logger"
          onPress={() => setViewerOpen(true)}
        />
      )}
      <MenuButton
        name="debug-menu"
        glyph={isMenuOpen ? 'kv-close' : 'kv-3-dots'}
        onPress={() => setMenuOpen(!isMenuOpen)}
      />
      <Overlay visible={isViewerOpen} level="popup" placement="fill" animation="fade" onRequestClose={closeViewer}>
        <SafeAreaView style={styles.viewer}>
          <List data={requests} renderItem={({ item }) => <RequestRow request={item} />} />
        </SafeAreaView>
        <View style={styles.floating}>
          <MenuButton name="network-log-close" glyph="kv-close" onPress={closeViewer} />
        </View>
      </Overlay>
    </View>
  );
}

const styles = sheet({
  floating: {
    position: 'absolute',
    bottom: 100,
    left: 20,
    alignItems: 'flex-start',
    gap: 8,
    pointerEvents: 'box-none',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 22,
    backgroundColor: Color.transparentGrey80,
  },
  viewer: { flex: 1, backgroundColor: Color.white },
  row: { gap: 2, paddingHorizontal: 16, paddingVertical: 10, borderBottomWidth: 1, borderColor: Color.grey25 },
});
