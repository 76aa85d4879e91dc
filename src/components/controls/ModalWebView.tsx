import { useEffect } from 'react';
import { Modal, type StyleProp, type ViewStyle } from 'react-native';
import { NavBar } from '@/components/organisms/NavBar';
import { METRICS, sheet, Theme } from '@/components/theme';
import type { TextKey } from '@/languages/types';
import { onBack } from '@/libraries/back';
import { isIos } from '@/libraries/platform';
import { useReducedMotion } from '@/libraries/reducedMotion';
import { KeyboardSafeView } from './KeyboardSafeView';
import { useInsets } from './useInsets';
import { WebViewKit } from './WebViewKit';

interface Props {
  uri?: string;
  headers?: Record<string, string>;
  title?: TextKey | '';
  colorTitle?: string;
  white?: boolean;
  /** "back" closes with an arrow on the left in place of a cross on the right. */
  type?: string;
  navbarStyle?: StyleProp<ViewStyle>;
  modalVisible?: boolean;
  onRequestClose?: () => void;
}

export function ModalWebView({
  uri,
  headers,
  title,
  colorTitle,
  white = true,
  type,
  navbarStyle,
  modalVisible = false,
  onRequestClose,
}: Props) {
  const insets = useInsets();
  const isMotionReduced = useReducedMotion();
  const close = () => onRequestClose?.();

  useEffect(() => {
    if (!modalVisible) return;
    const key = onBack(() => {
      onRequestClose?.();
      return true;
    });
    return () => key.remove();
  }, [modalVisible, onRequestClose]);

  // A modal lies outside the root, which keeps Android's system bars clear everywhere else.
  const clearance = isIos ? { paddingBottom: METRICS.gutter.m } : { paddingTop: insets.top, paddingBottom: insets.bottom };

  return (
    <Modal visible={modalVisible} animationType={isMotionReduced ? 'none' : 'fade'} onRequestClose={close}>
        <KeyboardSafeView fillsWindow style={[styles.ground, clearance]}>
          <NavBar
            title={title}
            white={white}
            color={colorTitle}
            style={navbarStyle}
            {...(type === 'back' ? { onPressLeft: close } : { onPressRight: close })}
          />
          <WebViewKit source={{ uri }} headers={headers} />
        </KeyboardSafeView>
    </Modal>
  );
}

const styles = sheet({ ground: { backgroundColor: Theme.primary() } });
