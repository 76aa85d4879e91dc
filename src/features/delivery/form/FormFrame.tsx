import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, TextInput, View } from 'react-native';
import {
  Color,
  KeyboardSafeView,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  useHasFocus,
  type ScrollViewHandle,
} from '@/components';
import type { TextKey } from '@/languages/types';

interface Props {
  title: TextKey;
  onBack: () => void;
  footer: ReactNode;
  /** The footer lies over the end of the form, which keeps this much room for it. It gives way to the keyboard. */
  floatingFooterRoom?: number;
  children: ReactNode;
}

const ROOM_FOR_LABEL = moderateScale(48);

export function FormFrame({ title, onBack, footer, floatingFooterRoom = 0, children }: Props) {
  const scroller = useRef<ScrollViewHandle>(null);
  const content = useRef<View>(null);
  const hasFocus = useHasFocus();
  const [isTyping, setTyping] = useState(false);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => {
      setTyping(true);
      if (!hasFocus || !content.current) return;
      TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_, top) =>
        scroller.current?.scrollTo({ y: Math.max(0, top - ROOM_FOR_LABEL) }),
      );
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => setTyping(false));
    return () => [shown, hidden].forEach(listener => listener.remove());
  }, [hasFocus]);

  return (
    <KeyboardSafeView testID="DeliveryForm" style={styles.page}>
      <NavBar title={title} onPressLeft={onBack} />
      <ScrollView ref={scroller} bounces={false} showsVerticalScrollIndicator={false}>
        <View ref={content} collapsable={false} style={[styles.content, { marginBottom: floatingFooterRoom }]}>
          {children}
        </View>
      </ScrollView>
      {!(floatingFooterRoom && isTyping) && footer}
    </KeyboardSafeView>
  );
}

const styles = sheet({
  page: { backgroundColor: Color.grey15 },
  content: { gap: METRICS.gutter.s, padding: METRICS.gutter.s, paddingTop: METRICS.gutter.xs },
});
