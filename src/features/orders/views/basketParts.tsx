/*
 * Supplies the frame and the building blocks that basket sheets share: an overlay with title bar
 * and close button, the large total under it, white panels, a dividing line and rows of label and
 * amount. The parts keep no state of their own, so visibility, amounts and the reaction to closing
 * belong to the caller.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  METRICS,
  moderateScale,
  Number,
  Overlay,
  Pressable,
  sheet,
  StatusBarInk,
  Text,
  useWindowInsets,
} from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { TextKey, TextParams } from '@/languages/types';
import { useLanguage } from '@/store/hooks';

interface SheetProps {
  visible: boolean;
  title: TextKey;
  onPressClose?: () => unknown;
  children: ReactNode;
}

/**
 * The close button and the overlay's own close request run the same `close`, which just reports;
 * the sheet goes away once the caller turns `visible` off. The window insets become padding, so
 * the bar and the children keep clear of the edges the overlay covers.
 */
export function BasketSheet({ visible, title, onPressClose, children }: SheetProps) {
  const language = useLanguage();
  const { top, bottom } = useWindowInsets();
  const close = () => onPressClose?.();

  return (
    <Overlay
      visible={visible}
      placement="fill"
      animation="slide"
      testID="BasketSheet"
      label={transformText(title, language)}
      onRequestClose={close}
    >
      <View style={[styles.sheet, { paddingTop: top, paddingBottom: bottom }]}>
        <StatusBarInk color={Color.black} />
        <View style={styles.bar}>
          <Text lg role="heading" numberOfLines={1} text={title} />
          <Pressable
            name="BasketClose"
            accessibilityLabel={transformText('button.close', language)}
            onPress={close}
            style={styles.close}
          >
            <Icon name="kv-close" size={FONTS.size.XXL} />
          </Pressable>
        </View>
        {children}
      </View>
    </Overlay>
  );
}

type TotalProps = { label: TextKey; total: number; children?: ReactNode };

/**
 * `children` sit at the far end of the amount's row, which suits a small control such as a fold
 * button.
 */
export function BasketTotal({ label, total, children }: TotalProps) {
  return (
    <View style={styles.head}>
      <Text md bold color={Color.grey100} text={label} />
      <View style={styles.amountRow}>
        <Number
          currency
          bold
          value={total}
          style={styles.total}
          textProps={{ color: Color.skyBlue125, testID: 'BasketTotal' }}
        />
        {children}
      </View>
    </View>
  );
}

/**
 * The caller's `style` comes last and wins over the panel's own, and the other view props pass
 * through.
 */
export const Panel = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.panel, style]} />;

export const Rule = () => <View style={styles.rule} />;

type AmountProps = { label: TextKey; params?: TextParams; amount: number; bold?: boolean; color?: string };

/**
 * `bold` also switches on the `md` text size. The amount does not shrink, so a long label gives
 * way first, and a discount is passed in as a negative number.
 */
export function AmountRow({ label, params, amount, bold = false, color }: AmountProps) {
  return (
    <View style={styles.line}>
      <Text md={bold} bold={bold} color={Color.grey100} text={label} params={params} style={styles.label} />
      <Number currency bold={bold} value={amount} textProps={{ md: bold, color }} style={styles.whole} />
    </View>
  );
}

export const basketStyles = sheet({
  cards: { gap: moderateScale(12), padding: METRICS.gutter.s, paddingTop: METRICS.gutter.xxxs },
});

/**
 * Declared after the components that use it, which works because they read it while rendering,
 * when the module has finished loading. `close` is placed absolutely so that the title stays
 * centred in the bar.
 */
const styles = sheet({
  sheet: { flex: 1, backgroundColor: Color.grey15 },
  bar: { height: moderateScale(50), alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: moderateScale(66),
    alignItems: 'center',
    justifyContent: 'center',
  },
  head: {
    gap: 2,
    paddingHorizontal: METRICS.gutter.s,
    paddingTop: METRICS.gutter.xs,
    paddingBottom: moderateScale(12),
  },
  amountRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  total: { fontSize: FONTS.size.XXXL },
  panel: {
    paddingHorizontal: METRICS.gutter.s,
    paddingVertical: METRICS.gutter.xs,
    borderRadius: moderateScale(10),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  rule: { height: 1, marginVertical: METRICS.gutter.xxxs, backgroundColor: Color.grey25 },
  line: { flexDirection: 'row', gap: moderateScale(12), paddingVertical: METRICS.gutter.xxs },
  label: { flex: 1 },
  whole: { flexShrink: 0 },
});
