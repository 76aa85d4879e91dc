import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useWindowInsets } from '@/components/controls/useInsets';
import { sheet, Theme } from '@/components/theme';
import type { TextKey } from '@/languages/types';
import { NavBar, type NavBarLook } from './NavBar';
import { Overlay } from './Overlay';

type Props = NavBarLook & {
  visible: boolean;
  testID?: string;
  title?: TextKey | '';
  /** White when left out. */
  ground?: string;
  /** Closes with an arrow on the left in place of a cross on the right. */
  hasArrow?: boolean;
  onClose?: () => void;
  children: ReactNode;
};

/** A page over the screen, closed by its bar's button or the back key. */
export function FullPageModal({ visible, testID, ground, hasArrow, onClose, children, ...bar }: Props) {
  const { bottom } = useWindowInsets();
  const close = () => onClose?.();
  return (
    <Overlay visible={visible} placement="fill" animation="fade" onRequestClose={close}>
      <View testID={testID} style={[styles.page, { paddingBottom: bottom, backgroundColor: ground ?? Theme.light }]}>
        <NavBar {...bar} {...(hasArrow ? { onPressLeft: close } : { onPressRight: close })} />
        {children}
      </View>
    </Overlay>
  );
}

const styles = sheet({ page: { flex: 1 } });
