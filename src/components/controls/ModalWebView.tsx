/*
 * Shows a web page inside a full-page modal. The caller owns the visibility: modalVisible opens
 * the modal, and onRequestClose has to set it back. The remaining props style the modal's bar.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { FullPageModal } from '@/components/organisms/FullPageModal';
import { Theme } from '@/components/theme';
import type { TextKey } from '@/languages/types';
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
  // The address is also the key, so a new uri mounts a fresh web view instead of changing the
  // source of the old one.
  return (
    <FullPageModal
      visible={modalVisible}
      title={title}
      white={white}
      color={colorTitle}
      style={navbarStyle}
      ground={Theme.primary()}
      hasArrow={type === 'back'}
      onClose={onRequestClose}
    >
      <WebViewKit key={uri} source={{ uri }} headers={headers} />
    </FullPageModal>
  );
}
