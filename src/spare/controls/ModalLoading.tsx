/*
 * Shows a centred spinner only while show is true and content is exactly 'loading'; other content
 * keeps the overlay hidden.
 */
import { Image, Overlay, sheet } from '@/components';

export function ModalLoading({ show = false, content }: { show?: boolean; content?: string }) {
  return (
    <Overlay visible={show && content === 'loading'} level="loading" placement="center">
      <Image source="loading" style={styles.spinner} />
    </Overlay>
  );
}

const styles = sheet({ spinner: { width: 100, height: 100, alignSelf: 'center' } });
