import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Overlay, sheet, useWindowInsets } from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { StatusMessage } from '@/store/slices/setting';
import { Debugger } from './Debugger';
import { StatusCard } from './StatusCard';

export type BlockerProps = { lang?: Language; visible?: boolean; message?: StatusMessage | null };

type Props = BlockerProps & { reason: 'maintenance' | 'forceUpdate'; picture: ReactNode; button?: ReactNode };

/** Hides the whole app. Nothing the user does closes it. */
export function AppBlocker({ lang = 'id', visible = false, message, reason, picture, button }: Props) {
  const insets = useWindowInsets();
  const title = message ? message.title[lang] : transformText(`title.${reason}`, lang);
  const desc = message ? message.desc[lang] : transformText(`text.${reason}`, lang);

  return (
    <Overlay
      visible={visible}
      level="popup"
      placement="fill"
      backdropColor={Color.skyBlue100}
      label={title}
      testID={reason}
    >
      <View style={[styles.backdrop, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <StatusCard picture={picture} title={title} desc={desc} button={button} />
        {reason === 'maintenance' && <Debugger />}
      </View>
    </Overlay>
  );
}

const styles = sheet({ backdrop: { flex: 1, justifyContent: 'center', backgroundColor: Color.darkTransparent50 } });
