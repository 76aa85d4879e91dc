import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useInsets } from '@/components/controls/useInsets';
import { sheet, Theme } from '@/components/theme';
import type { TextKey } from '@/languages/types';
import { isIos } from '@/libraries/platform';
import { NavBar } from './NavBar';
import { Overlay } from './Overlay';

type Props = { visible: boolean; testID: string; title?: TextKey; onClose?: () => void; children: ReactNode };

/** A white page over the screen, closed by its cross or the back key. */
export function FullPageModal({ visible, testID, title, onClose, children }: Props) {
  const { top, bottom } = useInsets();
  const close = () => onClose?.();
  return (
    <Overlay visible={visible} placement="fill" animation="fade" onRequestClose={close}>
      <View testID={testID} style={[styles.page, { paddingTop: isIos ? 0 : top, paddingBottom: bottom }]}>
        <NavBar title={title} onPressRight={close} />
        {children}
      </View>
    </Overlay>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Theme.light } });
