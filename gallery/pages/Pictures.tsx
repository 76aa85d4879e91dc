/*
 * Shows the shared Image and Icon controls in the forms callers use: bundled pictures by key,
 * pictures from a URI, an SVG document, content icons and a background with children. The
 * component takes no props and keeps no state. Its input is the inline picture below plus the
 * imported glyph table.
 */
import { Icon } from '@/components/controls/Icon';
import { Image } from '@/components/controls/Image';
import { Text } from '@/components/controls/Text';
import { Color, sheet } from '@/components/theme';
import { glyphs } from '@/components/theme/glyphs';
import { Specimen } from '../Specimen';
import { View } from 'react-native';

/**
 * Inlined as a data URI, so it needs no network. The encoding matters: an unescaped "#" in the
 * fill colours would start a URL fragment and cut the document short. The drawing is 400 by 200,
 * so fitting it to a width of 100 calls for a height of 50.
 */
const remote = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="400" height="200" viewBox="0 0 400 200"><rect width="400" height="200" rx="40" fill="#f48120"/><circle cx="200" cy="100" r="60" fill="#fff"/></svg>',
)}`;

export function Pictures() {
  // The glyph row is built from the table's own keys, so a glyph added there shows up here without
  // an edit.
  return (
    <>
      <Specimen title="Fitted to a width, in grey, moving" row>
        <Image source="img-send-gift" imgWidth={100} />
        <Image source="img-send-gift" imgWidth={100} grayscale />
        <Image source="loading" imgHeight={48} />
      </Specimen>
      <Specimen title="From an address: fitted, failed, a vector document" row>
        <Image id="fitted" source={{ uri: remote }} imgWidth={100} />
        <Image id="failed" source={{ uri: 'data:image/png;base64,AAAA' }} style={styles.box} />
        <View style={styles.box}>
          <Image isSvg source={remote} />
        </View>
      </Specimen>
      <Specimen title="Content icons, the last one unknown" row>
        <Image contentIcon source="kv-data" style={styles.icon} />
        <Image contentIcon source="kv-wallet" style={styles.icon} />
        <Image contentIcon source={{ key: 'kv-from-a-newer-server' }} style={styles.icon} />
      </Specimen>
      <Specimen title="As a background" bare>
        <Image imageBackground source="img-bg-header-gift-blue" style={styles.background}>
          <Text h3 color={Color.white} text="guestMode.youAreGuest" />
        </Image>
      </Specimen>
      <Specimen title="Glyphs" row>
        {Object.keys(glyphs).map(key => (
          <Icon key={key} name={{ key }} size={24} />
        ))}
      </Specimen>
    </>
  );
}

const styles = sheet({
  box: { width: 72, height: 50 },
  icon: { width: 40, height: 40 },
  background: { padding: 24 },
});
