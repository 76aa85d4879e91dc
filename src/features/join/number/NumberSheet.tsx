import type { ReactNode } from 'react';
import {
  BottomSheet,
  Color,
  Icon,
  Image,
  METRICS,
  Overlay,
  Pressable,
  ScrollView,
  sheet,
  Text,
  width,
} from '@/components';
import type { TextKey } from '@/languages/types';

interface Props {
  testID: string;
  visible?: boolean;
  title: TextKey;
  /** Says with a picture that the search has come to nothing. */
  hasFailed?: boolean;
  button: ReactNode;
  onClose?: () => unknown;
  onShown?: () => unknown;
  children: ReactNode;
}

export function NumberSheet({ testID, visible = false, title, hasFailed, button, onClose, onShown, children }: Props) {
  const close = () => onClose?.();
  return (
    <Overlay visible={visible} placement="bottom" animation="slide" onRequestClose={close} onShown={onShown}>
      <BottomSheet testID={testID} style={styles.sheet}>
        <Pressable name="CloseNumberSheet" spoken="button.close" onPress={close} style={styles.close}>
          <Icon name="kv-close" size={24} color={Color.black} />
        </Pressable>
        <ScrollView bounces={false} style={styles.scroller} contentContainerStyle={styles.content}>
          {hasFailed && <Image source="img-choosenumber-custom-failed" resizeMode="contain" style={styles.picture} />}
          <Text h3 bold center role="heading" text={title} />
          {children}
        </ScrollView>
        {button}
      </BottomSheet>
    </Overlay>
  );
}

const { s, m } = METRICS.gutter;

const styles = sheet({
  sheet: { paddingTop: s, paddingHorizontal: m },
  close: { alignSelf: 'flex-end' },
  scroller: { marginHorizontal: -m },
  content: { gap: METRICS.gutter.xs * 1.5, paddingHorizontal: m, paddingBottom: m },
  picture: { alignSelf: 'center', width: 0.6 * width, height: 0.5 * width },
});
