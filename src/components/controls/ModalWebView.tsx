import { View, type StyleProp, type ViewStyle } from 'react-native';
import { NavBar } from '@/components/organisms/NavBar';
import { Overlay } from '@/components/organisms/Overlay';
import { METRICS, sheet, Theme } from '@/components/theme';
import type { TextKey } from '@/languages/types';
import { isIos } from '@/libraries/platform';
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
  const { top, bottom } = useInsets();
  const close = () => onRequestClose?.();
  // An overlay lies outside the root's padding, which keeps Android's system bars clear everywhere else.
  const clearance = isIos ? { paddingBottom: METRICS.gutter.m } : { paddingTop: top, paddingBottom: bottom };

  return (
    <Overlay visible={modalVisible} placement="fill" animation="fade" onRequestClose={close}>
      <View style={[styles.ground, clearance]}>
        <NavBar
          title={title}
          white={white}
          color={colorTitle}
          style={navbarStyle}
          {...(type === 'back' ? { onPressLeft: close } : { onPressRight: close })}
        />
        <WebViewKit key={uri} source={{ uri }} headers={headers} />
      </View>
    </Overlay>
  );
}

const styles = sheet({ ground: { flex: 1, backgroundColor: Theme.primary() } });
