import { useRef } from 'react';
import { TextInput, View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  Theme,
  useSpokenName,
} from '@/components';
import { CardVoucherScooped } from '@/features/payment/views/CardVoucherScooped';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { CodeSearchRow } from './CodeSearchRow';

interface Props {
  value?: string;
  /** The field lies on a ticket, and can be cleared. */
  isRoduz?: boolean;
  isFound?: boolean;
  inputProps?: { notes?: TextKey; validation?: boolean } | null;
  onChangeText?: (text: string) => unknown;
  onPressClear?: () => unknown;
  onPressSubmit?: () => unknown;
}

export function PromoCodeInput(props: Props) {
  if (props.isRoduz) return <TicketField {...props} />;
  return (
    <CodeSearchRow
      {...props.inputProps}
      label="text.insertVoucherRoduz"
      value={props.value ?? ''}
      onChangeText={props.onChangeText}
      onSearch={props.onPressSubmit}
    />
  );
}

function TicketField({ value = '', isFound, inputProps, onChangeText, onPressClear, onPressSubmit }: Props) {
  const language = useLanguage();
  const label = useSpokenName('InputVoucher', 'text.insertVoucherRoduz');
  // Editing ends with the keyboard's own key too, and again with a tap on the result.
  const isUnsent = useRef(false);
  const isInvalid = inputProps?.validation === false;
  const canClear = value !== '' && (isFound || isInvalid);
  const borderColor = isInvalid ? Color.red : canClear ? Theme.primary() : Color.grey50;

  function submit() {
    isUnsent.current = false;
    onPressSubmit?.();
  }

  return (
    <View style={styles.stack}>
      <Text md bold text="text.insertVoucherRoduz" />
      <CardVoucherScooped imgChildren={<Image contentIcon source="kv-rewards" style={styles.gift} />}>
        <View style={styles.row}>
          <TextInput
            testID="inputVoucher"
            accessibilityLabel={label}
            aria-invalid={isInvalid}
            value={value}
            placeholder={transformText('text.insertCode', language)}
            placeholderTextColor={Color.grey75}
            autoCorrect={false}
            autoCapitalize="none"
            allowFontScaling={false}
            returnKeyType="search"
            onChangeText={text => {
              isUnsent.current = true;
              onChangeText?.(text);
            }}
            onSubmitEditing={submit}
            onEndEditing={() => isUnsent.current && submit()}
            style={[styles.field, { borderColor }]}
          />
          <Pressable
            name={canClear ? 'ClearVoucher' : 'SearchVoucher'}
            spoken={canClear ? 'cart.remove' : 'button.search'}
            onPress={() => (canClear ? onPressClear?.() : submit())}
            style={[styles.button, !canClear && styles.filled]}
          >
            <Icon
              name={canClear ? 'kv-close' : 'kv-arrow-right'}
              size={moderateScale(20)}
              color={canClear ? Color.grey100 : Color.white}
            />
          </Pressable>
        </View>
      </CardVoucherScooped>
      {isInvalid && <Text caption lg role="alert" color={Color.red} text={inputProps.notes} />}
    </View>
  );
}

const BUTTON = moderateScale(32);

const styles = sheet({
  stack: { gap: moderateScale(10) },
  gift: { width: moderateScale(36), height: moderateScale(36), marginHorizontal: moderateScale(14) },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs, paddingHorizontal: moderateScale(14) },
  field: {
    flex: 1,
    minWidth: 0,
    height: moderateScale(44),
    paddingHorizontal: moderateScale(10),
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: moderateScale(8),
    color: Color.grey100,
    fontFamily: FONTS.type.regular,
    fontSize: FONTS.size.M,
  },
  button: { width: BUTTON, height: BUTTON, borderRadius: BUTTON / 2, alignItems: 'center', justifyContent: 'center' },
  filled: { backgroundColor: Color.skyBlue125 },
});
