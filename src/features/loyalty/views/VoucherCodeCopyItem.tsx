import { useState } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Pressable, sheet, Text, useOneAtATime } from '@/components';
import { copyText } from '@/libraries';
import { useAppDispatch } from '@/store/hooks';
import { showToast } from '@/store/slices/toast';
import { isUrlValid } from '@/utils/links';
import { safeOpenBrowser } from '@/utils/webPages';
import { splitVoucherCode } from '../rewards/voucherCode';

type Props = { voucherCode?: string | null; isDisabled?: boolean; style?: StyleProp<ViewStyle> };

const LINE = moderateScale(20);

export function VoucherCodeCopyItem({ voucherCode, isDisabled = false, style }: Props) {
  const dispatch = useAppDispatch();
  const oneAtATime = useOneAtATime();
  const [lineCount, setLineCount] = useState(0);
  const [isExpanded, setExpanded] = useState(false);

  const { label, code } = splitVoucherCode(voucherCode);
  if (!code) return null;

  const looksLikeLink = isUrlValid(voucherCode);
  const isLong = lineCount > 1;
  const numberOfLines = isLong && !isExpanded ? 1 : undefined;
  const ink = isDisabled ? Color.grey75 : Color.grey100;
  const isUnderlined = looksLikeLink && !isDisabled;

  // By its height, since a browser reports no lines.
  function countLines({ nativeEvent }: LayoutChangeEvent) {
    if (lineCount === 0) setLineCount(Math.round(nativeEvent.layout.height / LINE));
  }

  async function openOrCopy() {
    if (isUrlValid(code)) return safeOpenBrowser(code);
    if (!(await copyText(code))) return;
    const desc = 'loyalty.text.copyVoucherSuccess';
    dispatch(showToast({ iconLeft: 'kv-info', desc, descTranslate: true, duration: 3000 }));
  }

  const press = { disabled: isDisabled, hitSlop: 0, onPress: () => oneAtATime(openOrCopy) };

  return (
    <View style={[styles.row, style]}>
      <View style={[styles.box, isDisabled && styles.greyBox]}>
        <Pressable testID="VoucherCode" {...press} style={[styles.words, isExpanded && styles.stacked]}>
          {!!label && (
            <Text translate={false} bold color={ink} numberOfLines={numberOfLines} style={styles.label}>
              {`${label} `}
            </Text>
          )}
          <Text
            translate={false}
            bold
            center
            underline={isUnderlined}
            color={isUnderlined ? Color.skyBlue125 : ink}
            numberOfLines={numberOfLines}
            onLayout={countLines}
            style={styles.code}
          >
            {code}
          </Text>
        </Pressable>
        {isLong && (
          <Pressable
            testID="VoucherCodeToggle"
            spoken="button.seeDetail"
            aria-expanded={isExpanded}
            hitSlop={0}
            onPress={() => setExpanded(!isExpanded)}
            style={styles.toggle}
          >
            <Icon name={isExpanded ? 'kv-arrow-up' : 'kv-arrow-down'} color={ink} />
          </Pressable>
        )}
      </View>
      <Pressable testID="VoucherCodeBtn" {...press} style={[styles.button, isDisabled && styles.greyButton]}>
        {!looksLikeLink && <Icon name="kv-copy" size={22} color={Color.white} />}
        <Text bold color={Color.white} text={looksLikeLink ? 'loyalty.text.useVoucher' : 'loyalty.text.copyVoucher'} />
      </Pressable>
    </View>
  );
}

const RADIUS = moderateScale(10);
const PADDING = moderateScale(12);
const centredRow = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;

const styles = sheet({
  row: { flexDirection: 'row' },
  box: {
    flex: 1,
    flexDirection: 'row',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Color.skyBlue125,
    borderTopLeftRadius: RADIUS,
    borderBottomLeftRadius: RADIUS,
    backgroundColor: Color.white,
  },
  greyBox: { borderColor: Color.grey50, backgroundColor: Color.grey15 },
  words: { ...centredRow, flex: 1, paddingVertical: PADDING, paddingHorizontal: METRICS.gutter.xs },
  stacked: { flexDirection: 'column' },
  label: { flexShrink: 0, maxWidth: '60%', lineHeight: LINE },
  code: { flexShrink: 1, minWidth: 0, maxWidth: '100%', lineHeight: LINE },
  toggle: { ...centredRow, width: moderateScale(32) },
  button: {
    ...centredRow,
    gap: METRICS.gutter.xxxs,
    marginLeft: -1,
    paddingHorizontal: PADDING,
    borderTopRightRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    backgroundColor: Color.skyBlue125,
  },
  greyButton: { backgroundColor: Color.grey50 },
});
