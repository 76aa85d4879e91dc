/*
 * Shows the store's current toast as a bubble near the bottom edge and hides it when its time is
 * up. A message in the store mounts the bubble, which starts a timer; the timer or the close
 * button dispatches `hideToast`, and once `isShow` is false the bubble unmounts. The slice holds
 * one toast at a time, so a new request replaces the message in place instead of waiting its turn.
 */
import { useEffect } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { Icon } from '@/components/controls/Icon';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { useInsets } from '@/components/controls/useInsets';
import { Color, FONTS, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import { transformRuntimeKey } from '@/languages/languageHelper';
import { isIos } from '@/libraries/platform';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { hideToast, type ToastState } from '@/store/slices/toast';
import { Overlay } from './Overlay';

function Bubble({ toast }: { toast: ToastState }) {
  const { iconLeft, multiline, requestId, duration, bottom = moderateScale(24) } = toast;
  const { textColor = Theme.light, background = Color.grey100 } = toast;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { bottom: clearance } = useInsets();

  // Text without its flag passes through as it is, and so does an empty or missing one, which
  // never reaches the lookup.
  const wording = (text: string | null | undefined, isKey?: boolean) =>
    text && isKey ? transformRuntimeKey(text, language, toast.params) : text;
  const title = wording(toast.title, toast.translate);
  const desc = wording(toast.desc, toast.descTranslate);
  // Both texts have been through `wording` by now, so `Text` must not look them up again.
  const line = { translate: false, color: textColor, numberOfLines: multiline ? undefined : 1 } as const;
  // Only a lone one-line description gets the small icon; a title or `multiline` brings the size
  // back to 24.
  const iconSize = moderateScale(desc && !title && !multiline ? 16 : 24);

  // `requestId` is a dependency so that showing the same message again restarts the countdown even
  // with an equal `duration`. Clearing on unmount keeps the timer of a toast closed by hand from
  // hiding the next one.
  useEffect(() => {
    const timer = setTimeout(() => dispatch(hideToast()), duration);
    return () => clearTimeout(timer);
  }, [dispatch, requestId, duration]);

  // iOS has no live regions.
  useEffect(() => {
    // Empty parts drop out before joining: 'Saved' and 'Done' are read as 'Saved. Done', and a
    // lone description gets no leading full stop.
    if (isIos) AccessibilityInfo.announceForAccessibility([title, desc].filter(Boolean).join('. '));
  }, [title, desc]);

  // `toast.style` comes last in its list, so a request can override even the bottom margin.
  return (
    <View style={[styles.row, { marginBottom: bottom + clearance }, toast.style]}>
      <View
        testID="toast"
        role="alert"
        aria-live="polite"
        style={[styles.bubble, toast.isFull && styles.full, { backgroundColor: background }]}
      >
        {!!iconLeft && <Icon name={{ key: iconLeft }} size={iconSize} color={Theme.light} />}
        <View style={[styles.texts, toast.isFull && styles.full]}>
          <Text {...line} bold style={[styles.title, toast.textStyle]}>
            {title}
          </Text>
          <Text {...line} style={[styles.desc, toast.descStyle]}>
            {desc}
          </Text>
        </View>
        {toast.showClose && (
          <Pressable
            name="close-toast-button"
            spoken="button.close"
            onPress={() => dispatch(hideToast())}
            style={styles.close}
          >
            <Icon name="kv-close" size={moderateScale(16)} color={Theme.light} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

export function Toast() {
  const toast = useAppSelector(state => state.toast);
  // Always open, so that it knows of a keyboard that came up before the message.
  return (
    <Overlay visible level="notice" animation="none">
      {toast.isShow && <Bubble toast={toast} />}
    </Overlay>
  );
}

/**
 * `box-none` lets touches beside the bubble pass through the row. `full` goes on both the bubble
 * and its texts, so that the words take up the width the bubble gains.
 */
const styles = sheet({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    marginHorizontal: moderateScale(24),
    pointerEvents: 'box-none',
  },
  bubble: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    padding: METRICS.gutter.xs,
    borderWidth: 1,
    borderRadius: moderateScale(8),
    borderColor: Color.grey50,
    ...METRICS.dynamicShadow(6),
  },
  texts: { flexShrink: 1 },
  full: { flexGrow: 1 },
  title: { fontSize: FONTS.size.XS, lineHeight: moderateScale(20) },
  desc: { fontSize: FONTS.size.XXXS, lineHeight: moderateScale(13) },
  close: { width: moderateScale(24), height: moderateScale(24), alignItems: 'center', justifyContent: 'center' },
});
