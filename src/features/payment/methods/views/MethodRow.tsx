import { View } from 'react-native';
import { Color, FONTS, Html, Image, moderateScale, Number, Pressable, RadioButton, sheet, Text } from '@/components';
import type { EwalletState } from '@/store/slices/ewallet';
import type { PaymentMethod } from '@/store/slices/payment';
import { PAYMENT_DANA, PAYMENT_PULSA } from '@/utils/constants';
import { methodStyles, ReloadButton } from '../../views/methodParts';
import { hasWalletError } from '../mappers';
import { CheckCircle, PromoPill, PromoSash } from './marks';

export interface RowLook {
  /** Somebody who is joining has no balances, and sees promotions as ribbons. */
  isJoin?: boolean;
  /** Null while it is unknown. */
  balance?: number | null;
  onSelectErrorEwallet?: (wallet: EwalletState) => unknown;
}

interface Props extends RowLook {
  method: PaymentMethod;
  testID: string;
  isChosen: boolean;
  /** The chosen one of several, with its description below it. */
  isPanel?: boolean;
  onPress: () => unknown;
}

export function MethodRow({
  method,
  testID,
  isChosen,
  isPanel,
  isJoin,
  balance,
  onPress,
  onSelectErrorEwallet,
}: Props) {
  const { type, ewalletState: wallet } = method;
  const amount = type === PAYMENT_PULSA ? balance : type === PAYMENT_DANA ? wallet?.balance : null;
  const hasBalance = !isJoin && amount !== null && amount !== undefined;
  const hasError = hasWalletError(method);
  const description = <Html html={method.description} baseStyle={styles.description} tagsStyles={tight} />;
  const mark = isChosen ? <CheckCircle /> : !isJoin && <RadioButton isSelected={false} />;

  return (
    <>
      <View style={styles.clip}>
        <Pressable
          testID={testID}
          hitSlop={0}
          aria-checked={isChosen}
          onPress={() => onPress()}
          style={methodStyles.row}
        >
          <Image source={method.image ? { uri: method.image } : null} resizeMode="contain" style={styles.logo} />
          <View style={styles.words}>
            <Text translate={false} bold>
              {method.name}
            </Text>
            {hasBalance ? <Balance hasError={hasError} amount={amount} /> : !isPanel && description}
          </View>
          {isPanel && (isJoin ? <PromoSash method={method} /> : <PromoPill method={method} />)}
          <View style={methodStyles.mark}>{!hasError && mark}</View>
        </Pressable>
        {hasError && wallet && <ReloadButton onPress={() => onSelectErrorEwallet?.(wallet)} />}
      </View>
      {isPanel && !!method.description && <View style={styles.below}>{description}</View>}
    </>
  );
}

function Balance({ hasError, amount }: { hasError: boolean; amount: number | string }) {
  if (hasError) return <Text caption lg color={Color.red} text="linkPayment.shortDesc.refresh" />;
  return (
    <View style={styles.balance}>
      <Text translate={false} caption lg color={Color.grey75}>
        Saldo
      </Text>
      <Number currency bold value={amount} textProps={{ md: false, caption: true, lg: true }} />
    </View>
  );
}

const tight = { p: { marginVertical: 0 } };

const styles = sheet({
  clip: { overflow: 'hidden' },
  logo: { width: moderateScale(40), height: moderateScale(40) },
  words: { flex: 1, gap: 3 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  description: { fontSize: FONTS.size.XS, lineHeight: moderateScale(17), color: Color.grey75 },
  below: {
    marginHorizontal: moderateScale(14),
    paddingVertical: moderateScale(12),
    borderTopWidth: 1,
    borderTopColor: Color.grey25,
  },
});
